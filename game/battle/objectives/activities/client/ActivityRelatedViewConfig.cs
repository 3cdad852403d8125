namespace Vortane.Core.Battle.Client.Activity;

/// <summary>A task and its view config.</summary>
public sealed class ActivityRelatedViewConfig
{
    [field: Authored] public ActivityTaskConfig ActivityConfig { get; set; } = null!;

    [field: Authored] public ActivityViewConfig ViewConfig { get; set; } = null!;
}
