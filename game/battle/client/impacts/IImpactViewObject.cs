namespace Vortane.Core.Battle.Client.Unit.Impact;

/// <summary>Reacts to an event of an ability's view, such as by marking the place for a time.</summary>
public interface IImpactViewObject
{
    /// <param name="sourcePosition">The position of the caster's view.</param>
    void Execute(EventData.EventType eventType, Vector3 sourcePosition, Vector3 targetPosition, TimeSpan duration);
}
