/*
 * Describes which object reacts to an event, and how it is switched, placed, turned and
 * accompanied by sound. EventHandler reads these parts in turn and passes the event type on to the
 * view objects. It also uses EffectId to find the effect whose times give the duration.
 */
namespace Vortane.Core.Battle.Client.Unit.Impact;

/// <summary>The reaction of a view to one event of an ability.</summary>
public sealed class EventData
{
    [Authored] private string _effectId = "";

    public enum EventType
    {
        CastStarted = 0,
        CastFinished = 1,
        EffectActivatedInPosition = 2,
        EffectAffectingInPosition = 3,
        EffectAffectingTarget = 4,
        EffectAffectedTarget = 5,
        Interrupted = 6,
    }

    [field: Authored] public EventType Type { get; init; }

    /// <summary>Empty for events of the whole cast.</summary>
    public string EffectId => IsEffectIdUsed ? _effectId : "";

    /// <summary>
    /// Compares by number, so the effect events must stay together from 2 to 5:
    /// EffectAffectingInPosition is 3 and uses the id, Interrupted is 6 and doesn't.
    /// </summary>
    public bool IsEffectIdUsed => Type is >= EventType.EffectActivatedInPosition and <= EventType.EffectAffectedTarget;

    [field: Authored("object")] public EventObjectData ObjectData { get; init; } = new();

    [field: Authored("action")] public EventActionData ActionData { get; init; } = new();

    [field: Authored("position")] public EventPositionData PositionData { get; init; } = new();

    [field: Authored("rotation")] public EventRotationData RotationData { get; init; } = new();

    [field: Authored("audio")] public EventAudioData AudioData { get; init; } = new();
}
