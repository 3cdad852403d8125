/*
 * Joins a unit's network identity with the energy state that services change.
 */
namespace Vortane.Core.Services;

public interface IEnergyReceiver : INetworkIdentifiable
{
    IEnergyReceiverState State { get; }
}
