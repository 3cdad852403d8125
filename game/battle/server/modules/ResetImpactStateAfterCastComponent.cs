/*
 * Listens for the end of casts, whether finished or interrupted, and resets the configured ability
 * if more than its cooldown has passed since the last reset.
 */
namespace Vortane.Core.Battle.Server;

/// <summary>Lets an ability be cast a second time at once; this is possible again after a whole cooldown.</summary>
public sealed class ResetImpactStateAfterCastComponent : UnitServerModuleComponent
{
    [Authored] private ImpactConfig _impactConfig = null!;

    private SimulationTime _simulationTime = null!;
    private float _lastResetStateTimeStamp;

    [Inject]
    public void ComponentConstructor(SimulationTime simulationTime) => _simulationTime = simulationTime;

    protected override void OnInit(UnitNetwork unit)
    {
        Subscriptions.Add(unit.ImpactState.CastFinished, OnCastEnded);
        Subscriptions.Add(unit.ImpactState.Interrupted, OnCastEnded);
    }

    private void OnCastEnded(string impactId)
    {
        if (impactId == _impactConfig.Id)
            ResetImpactState();
    }

    private void ResetImpactState()
    {
        var model = Unit?.ImpactRoster?.AllImpacts.FirstOrDefault(impact => impact.Data.Config == _impactConfig);
        // With a cooldown of 10 seconds and a reset at 50, a cast that ends at 60 changes nothing,
        // while one that ends at 61 resets the ability again. A unit without this ability is
        // skipped.
        if (model is null || (_simulationTime.Time - _lastResetStateTimeStamp).ToTimeSpan() <= model.Data.Cooldown)
            return;
        _lastResetStateTimeStamp = _simulationTime.Time;
        Unit!.ImpactState.ResetImpactState(_impactConfig.Id);
    }
}
