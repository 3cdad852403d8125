/*
 * Turns an event of an ability into changes to the view. Handle resolves a linked part or makes a
 * copy, switches it, places and turns it, and then may call its view objects and play a sound. Two
 * records allow this to be undone: _switched holds the earlier state of linked parts for Reset,
 * and _markings holds copied zones by ability for CancelMarkings. The two are independent, so
 * Reset leaves markings alone and CancelMarkings leaves parts alone.
 */
namespace Vortane.Core.Battle.Client.Unit.Impact;

/// <summary>Carries out the reactions that a view's data describe.</summary>
public sealed class EventHandler(BattleUnitView view)
{
    private readonly DurationCalculator _durationCalculator = new();
    private readonly ObjectLinkResolver _objectLinkResolver = new(view.SceneObject);

    /// <summary>Parts of the unit's view that were switched on or off, and their state before.</summary>
    private readonly Dictionary<SceneObject, bool> _switched = [];

    /// <summary>Markings on the ground, each with its ability. They belong to the scene and remove themselves.</summary>
    private readonly List<(string ImpactId, AffectZone Zone)> _markings = [];

    /// <summary>Restores the unit's view: an ability may have been interrupted.</summary>
    public void Reset()
    {
        foreach (var (part, wasActive) in _switched)
        {
            // A part may have been destroyed since it was recorded, and is then skipped.
            if (part.Exists())
                part.Active = wasActive;
        }

        // Emptied so that the next event for a part records its state afresh.
        _switched.Clear();
    }

    /// <summary>
    /// Removes the markings of an interrupted ability: it will not strike any more, so no player needs to avoid it.
    /// </summary>
    public void CancelMarkings(string impactId)
    {
        foreach (var (marked, zone) in _markings)
        {
            // Zones that are gone or no longer active need no cancelling, but their entries are
            // dropped below as well.
            if (marked == impactId && zone.Exists() && zone.IsActive)
                zone.Cancel();
        }

        _markings.RemoveAll(marking => marking.ImpactId == impactId);
    }

    public void Handle(string impactId, IEnumerable<EventData> events, Vector3 position)
    {
        foreach (var eventData in events)
            Handle(impactId, eventData, position);
    }

    public void Handle(string impactId, EventData eventData, Vector3 position)
    {
        var eventObject = ResolveObject(eventData.ObjectData);
        // A link that resolves to nothing or a missing template ends here, before anything is
        // switched or recorded.
        ArgumentNullException.ThrowIfNull(eventObject);
        // Must come before the switch below. TryAdd keeps the first state: if a part starts off,
        // is turned on by one event and off by another, false stays recorded. Copies are left out,
        // as they aren't part of the unit's view.
        if (!eventData.ObjectData.IsInstantiating)
            _switched.TryAdd(eventObject, eventObject.Active);
        switch (eventData.ActionData.Type)
        {
            case EventActionData.ActionType.None:
                break;
            case EventActionData.ActionType.ActivateObject:
                eventObject.Active = true;
                break;
            case EventActionData.ActionType.DeactivateObject:
                eventObject.Active = false;
                break;
            case var type:
                throw new ArgumentOutOfRangeException(nameof(EventActionData.ActionType), type, null);
        }

        Place(eventObject.Transform, eventData.PositionData, position);
        Turn(eventObject.Transform, eventData.RotationData);
        // Follows Place and Turn, so the view objects start with the object already in its pose.
        if (eventData.ActionData.ExecuteInterfaceMethod)
        {
            Execute(eventObject, impactId, eventData, position);
            if (eventData.ObjectData.IsInstantiating && eventObject.Get<AffectZone>() is { } zone)
                Remember(impactId, zone);
        }

        // The sound comes from the event's position, even if the object was placed elsewhere.
        // Without an audio service it is skipped.
        if (eventData.AudioData is { UseAudioFx: true, Clip: { } clip })
            view.AudioService?.BigWorldFx.Play(clip, position);
    }

    private void Remember(string impactId, AffectZone zone)
    {
        // Drops destroyed zones at each addition, so the list doesn't keep growing with markings
        // that have removed themselves.
        _markings.RemoveAll(marking => !marking.Zone.Exists());
        _markings.Add((impactId, zone));
    }

    private SceneObject? ResolveObject(EventObjectData data)
    {
        switch (data.Type)
        {
            case EventObjectData.ObjectType.Link:
                // LinkedObject is null just for instantiating data, so it is set in this case; the
                // same holds for the container in the next one.
                return _objectLinkResolver.Resolve(data.LinkedObject!).OrNull();
            case EventObjectData.ObjectType.Instantiate:
                var container = _objectLinkResolver.Resolve(data.InstantiationContainer!).OrNull();
                // Without a container the copy gets no parent and stands in the world.
                return data.InstantiatingTemplate is { } template ? view.World.Copy(template, container?.Transform) : null;
            default:
                throw new ArgumentOutOfRangeException(nameof(EventObjectData.ObjectType), data.Type, null);
        }
    }

    private void Place(Transform transform, EventPositionData data, Vector3 position)
    {
        switch (data.Type)
        {
            case EventPositionData.PositionType.ObjectDefault:
                break;
            case EventPositionData.PositionType.Source:
                transform.Position = view.Transform.Position;
                break;
            case EventPositionData.PositionType.Target:
                transform.Position = position;
                break;
            case EventPositionData.PositionType.Relative:
                // The offset turns with the view but ignores its scale: (0, 0, 2) is 2 units along
                // the view's own Z axis, whichever way it faces.
                transform.Position = view.Transform.Position + Vector3.Transform(data.RelativePosition, view.Transform.Rotation);
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(EventPositionData.PositionType), data.Type, null);
        }
    }

    private void Turn(Transform transform, EventRotationData data)
    {
        switch (data.Type)
        {
            case EventRotationData.RotationType.ObjectDefault:
                break;
            case EventRotationData.RotationType.Source:
                transform.Rotation = view.Transform.Rotation;
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(EventRotationData.RotationType), data.Type, null);
        }
    }

    private void Execute(SceneObject eventObject, string impactId, EventData eventData, Vector3 position)
    {
        var viewObjects = eventObject.GetAll<IImpactViewObject>().ToArray();
        // Data that ask for the call need an object with at least one receiver, so a wrong
        // template shows up as an exception.
        if (viewObjects.Length == 0)
            throw new ArgumentNullException(nameof(eventObject), $"Event object should have at least one {nameof(IImpactViewObject)}");
        var source = view.Transform.Position;
        var duration = CalcDuration(impactId, eventData, source, position);
        foreach (var viewObject in viewObjects)
            viewObject.Execute(eventData.Type, source, position, duration);
    }

    private TimeSpan CalcDuration(string impactId, EventData eventData, Vector3 source, Vector3 position)
    {
        var impacts = view.UnitNetwork?.UnitNetworkState.PropertiesProvider?.Impacts.AllImpacts ?? [];
        // The unit must currently have an impact with this id. First throws if none matches, also
        // when the view has no network unit and the list is empty.
        var config = impacts.Select(impact => impact.Config).First(config => config?.Id == impactId)!;
        var effect = config.Effects.FirstOrDefault(effect => effect.Id == eventData.EffectId);
        // The time means something different for each event: the length of the cast, the delay
        // until the effect activates, or how long it lasts. Finished events take zero, and so does
        // an activation whose effect isn't found. Interrupted has no case and throws, so its data
        // must leave ExecuteInterfaceMethod off.
        return eventData.Type switch
        {
            EventData.EventType.CastStarted => config.CastDuration,
            EventData.EventType.CastFinished or EventData.EventType.EffectAffectedTarget => TimeSpan.Zero,
            EventData.EventType.EffectActivatedInPosition => effect is null ? TimeSpan.Zero : _durationCalculator.CalcEffectDelay(effect.ActivationData, source, position),
            EventData.EventType.EffectAffectingInPosition or EventData.EventType.EffectAffectingTarget => CalcLongest(effect),
            _ => throw new ArgumentOutOfRangeException(nameof(EventData.EventType), eventData.Type, null),
        };
    }

    /// <summary>
    /// Lasts as long as the longest part: 2 s, 5 s and one without a duration give 5 s.
    /// DefaultIfEmpty supplies a zero when the effect is null or affects nothing, because Max
    /// throws on an empty sequence.
    /// </summary>
    private TimeSpan CalcLongest(EffectData? effect) => (effect?.AffectData ?? [])
        .Select(affect => affect.StatDurationData is { } duration ? _durationCalculator.CalcEffectDuration(duration) : TimeSpan.Zero)
        .DefaultIfEmpty()
        .Max();
}
