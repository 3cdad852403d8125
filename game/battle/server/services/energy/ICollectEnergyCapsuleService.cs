namespace Vortane.Core.Services;

public interface ICollectEnergyCapsuleService
{
    /// <summary>
    /// On the server: whichever unit collects a capsule, every player's hero who can use its energy gets all of it.
    /// </summary>
    void Collect(IEnergyReceiver energyReceiver, IServerEnergyCapsule energyCapsule);
}
