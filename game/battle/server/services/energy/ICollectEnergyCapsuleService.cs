namespace Vortane.Core.Services;

public interface ICollectEnergyCapsuleService
{
    /// <summary>On the server: whoever collects a capsule, every player who can use its energy gets all of it.</summary>
    void Collect(IEnergyReceiver energyReceiver, IServerEnergyCapsule energyCapsule);
}
