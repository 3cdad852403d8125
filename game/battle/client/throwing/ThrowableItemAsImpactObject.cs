namespace Vortane.Core.Battle.Shared;

/// <summary>
/// Lets the view of an ability throw an object from the caster to where it strikes. It arrives at the moment of the
/// strike.
/// </summary>
public sealed class ThrowableItemAsImpactObject : SceneComponent, IImpactViewObject
{
    [Authored, Fill(From.Own)] private ThrowableItem _throwableItem = null!;

    public void Execute(EventData.EventType eventType, Vector3 sourcePosition, Vector3 targetPosition, TimeSpan duration) =>
        _throwableItem.ThrowWithDuration(sourcePosition, targetPosition, duration);
}
