/*
 * Lists the statuses; the default value of the type is Inactive, the zero value.
 */
namespace Vortane.Core.Battle;

public enum ActivityStatus : byte
{
    Inactive = 0,
    Active = 10,
    Completed = 20,
}
