/*
 * Combinable results of a cast: a target hit before a wall gives 2 | 1 = 3.
 */
namespace Vortane.Core.Battle.Shared.Unit;

[Flags]
public enum RaycastHitResult
{
    None = 0,
    Wall = 1,
    Hit = 2,
}
