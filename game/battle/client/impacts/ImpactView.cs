/*
 * Turns the signals of a unit's ImpactState into the authored effects and sounds. Init subscribes
 * to the state, and each signal ends in Handle, which picks the events that match the ability, the
 * type and the effect, and passes them to one shared EventHandler. That handler is created by the
 * first signal; Deinit resets it but keeps it, so a later Init uses it again.
 */
namespace Vortane.Core.Battle.Client.Unit.Impact;

/// <summary>
/// Shows a unit's abilities as its template describes: what appears, where, how long and with which sound, for each
/// event of each ability.
/// </summary>
public sealed class ImpactView : UnitNetworkComponent
{
    [Authored, Fill(From.Own)] private BattleUnitView _view = null!;
    [Authored] private ImpactData[] _impacts = [];

    private EventHandler? _eventHandler;

    public override void Init(BattleUnitView unitView, AudioService? audioService)
    {
        base.Init(unitView, audioService);
        // Without a unit or its state nothing is subscribed, so no event is ever played.
        if (Unit?.ImpactState is not { } state)
            return;
        Subscriptions.Add(state.CastStarted, OnCastStarted);
        Subscriptions.Add(state.CastFinished, OnCastFinished);
        Subscriptions.Add(state.Interrupted, OnInterrupted);
        Subscriptions.Add(state.EffectActivatedInPosition, OnEffectActivatedInPosition);
        Subscriptions.Add(state.EffectAffectingInPosition, OnEffectAffectingInPosition);
        Subscriptions.Add(state.EffectAffectingTarget, OnEffectAffectingTarget);
        Subscriptions.Add(state.EffectAffectedTarget, OnEffectAffectedTarget);
    }

    public override void Deinit()
    {
        base.Deinit();
        // The handler is still null if no signal has come.
        _eventHandler?.Reset();
    }

    private void OnCastStarted(string impactId) => Handle(EventData.EventType.CastStarted, impactId);

    private void OnCastFinished(string impactId) => Handle(EventData.EventType.CastFinished, impactId);

    private void OnInterrupted(string impactId)
    {
        // Cancelling comes first, so that it cannot touch what the Interrupted events start in the
        // next step.
        _eventHandler?.CancelMarkings(impactId);
        Handle(EventData.EventType.Interrupted, impactId);
    }

    private void OnEffectActivatedInPosition(string impactId, string effectId, Vector3 position) =>
        Handle(EventData.EventType.EffectActivatedInPosition, impactId, effectId, position);

    private void OnEffectAffectingInPosition(string impactId, string effectId, Vector3 position) =>
        Handle(EventData.EventType.EffectAffectingInPosition, impactId, effectId, position);

    private void OnEffectAffectingTarget(string impactId, string effectId, Vector3 position) =>
        Handle(EventData.EventType.EffectAffectingTarget, impactId, effectId, position);

    private void OnEffectAffectedTarget(string impactId, string effectId, Vector3 position) =>
        Handle(EventData.EventType.EffectAffectedTarget, impactId, effectId, position);

    /// <summary>
    /// These signals bring no effect or place of their own, so the position of the unit's view at
    /// this moment is passed instead.
    /// </summary>
    private void Handle(EventData.EventType type, string impactId) => Handle(type, impactId, "", _view.Transform.Position);

    private void Handle(EventData.EventType type, string impactId, string effectId, Vector3 position)
    {
        _eventHandler ??= new(_view);
        // The loop does not stop at the first match: if two entries share an ability, the events
        // of both are played, in authored order.
        foreach (var impact in _impacts)
        {
            if (impact.ImpactId != impactId)
                continue;
            foreach (var eventData in impact.Events)
            {
                // Type and effect must both match: an event for effect a is skipped when the same
                // type arrives for effect b.
                if (eventData.Type == type && eventData.EffectId == effectId)
                    _eventHandler.Handle(impactId, eventData, position);
            }
        }
    }
}
