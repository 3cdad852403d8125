/*
 * Tests a target that may be null; after false, the compiler knows that it isn't.
 */
namespace Vortane.Core.Battle.Shared.Unit;

public static class AimTargetExtension
{
    public static bool IsNullDestroyedOrDead([NotNullWhen(false)] this IAimTarget? target) => target is null || target.IsDestroyedOrDead;
}
