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

    /// <summary>
    /// Whether the <see cref="IImpactViewObject"/>s of the object are called, with the duration. Not used for
    /// interruptions.
    /// </summary>
    [field: Authored] public bool ExecuteInterfaceMethod { get; init; }
}
