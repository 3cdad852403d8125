namespace Vortane.Core.Battle.Client.Unit.Impact;

public sealed class EventActionData
{
    public enum ActionType
    {
        None = 0,
        ActivateObject = 1,
        DeactivateObject = 2,
    }

    [field: Authored] public ActionType Type { get; init; }

    /// <summary>Tells the object's <see cref="IImpactViewObject"/>s how long it takes. Not for an interruption.</summary>
    [field: Authored] public bool ExecuteInterfaceMethod { get; init; }
}
