namespace Vortane.Core.Battle.Client.Unit.Impact;

/// <summary>Does something with what the view of an ability tells it, such as marking the place for so long.</summary>
public interface IImpactViewObject
{
    /// <param name="sourcePosition">Where the caster is seen.</param>
    void Execute(EventData.EventType eventType, Vector3 sourcePosition, Vector3 targetPosition, TimeSpan duration);
}
