namespace Vortane.Core.Battle.Shared.Affecting;

/// <summary>Lets the view of an ability start a marking, which lasts until the ability strikes.</summary>
public sealed class AffectZoneAsImpactObject : SceneComponent, IImpactViewObject
{
    [Authored, Fill(From.Own)] private AffectZone _affectZone = null!;

    public void Execute(EventData.EventType eventType, Vector3 sourcePosition, Vector3 targetPosition, TimeSpan duration)
    {
        foreach (var durable in SceneObject.GetAllBelow<IDurable>(inactive: true))
            durable.Duration = (float)duration.TotalSeconds;
        _affectZone.ActivateFor(duration).Forget();
    }
}
