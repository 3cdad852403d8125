/*
 * Joins the values that a respawn overwrites; PatronsCount is write-only through it.
 */
namespace Vortane.Core.Services;

public interface IRespawnableState : IHealth, IEnergyReceiverState, IHavingStaminaState
{
    int PatronsCount { set; }
    int MaxPatrons { get; }
}
