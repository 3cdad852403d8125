/*
 * Shares out the energy of a collected capsule on the server. Collect notes the collector in the
 * capsule's state and then adds the energy to each unit that can collect it.
 */
namespace Vortane.Core.Services;

/// <inheritdoc cref="ICollectEnergyCapsuleService"/>
public sealed class CollectEnergyCapsuleService : NetComponent, ICollectEnergyCapsuleService
{
    private IReadOnlyObjectCollection<uint, UnitNetwork> _units = null!;

    [Inject]
    public void ComponentConstruct(ObjectCollectionRepository<UnitNetwork> units) => _units = units.Get<uint>();

    public void Collect(IEnergyReceiver energyReceiver, IServerEnergyCapsule energyCapsule)
    {
        if (!CheckServer())
            return;
        // An id of 0 means that the collector has no network identity.
        energyCapsule.State.CollectorId = energyReceiver.Identity?.NetId ?? 0;
        foreach (var unit in _units)
        {
            // The energy is not divided: a capsule of 10 adds 10 to each of two units.
            if (unit.CanCollectEnergy)
                unit.UnitNetworkState.Energy += energyCapsule.State.Energy;
        }
    }
}
