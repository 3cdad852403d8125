namespace Vortane.Core.Battle.Shared.Activity.Activities.MoveToPointActivity;

/// <summary>A task for which players have to come to a place.</summary>
public class MoveToPointActivityConfig : ActivityTaskConfig, IInheritedConfig
{
    [field: Authored("kind")] public MoveToPointActivityType Type { get; init; }

    /// <summary>Whether any player or all of them have to come.</summary>
    public enum MoveToPointActivityType
    {
        Any = 0,
        All = 1,
    }
}
