/*
 * Says how far an ability's last cast has come.
 */
namespace Vortane.Core.Battle.Shared.Impact;

public enum ImpactStatus : byte
{
    None = 0,
    Started = 1,
    Finished = 2,
    Interrupted = 3,
}
