/*
 * Hands a touched capsule to the collecting service and then raises Collected, provided that the
 * unit may collect energy.
 */
namespace Vortane.Core;

/// <summary>Makes a hero collect the capsules that it touches.</summary>
public sealed class UnitCollectEnergyCapsule : UnitCollector
{
    private ICollectEnergyCapsuleService? _service;

    [field: Authored] public SceneEvent Collected { get; private set; } = new();

    [Inject]
    public void ComponentConstruct(IServiceRoster serviceRoster) => _service = serviceRoster.CollectEnergyCapsuleService;

    protected override void Collect(UnitNetwork unit, Collider collider)
    {
        // A collected capsule can still be flying to its collector, so IsCollected keeps it from
        // being collected again.
        if (!unit.CanCollectEnergy || collider.Find<EnergyCapsule>() is not { State.IsCollected: false } capsule || _service is null)
            return;
        _service.Collect(unit, capsule);
        Collected.Invoke();
    }
}
