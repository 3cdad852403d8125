namespace Vortane.Core.Battle.Client.Activity;

/// <summary>A task, and how it is told.</summary>
public sealed class ActivityRelatedViewConfig
{
    [field: Authored] public ActivityTaskConfig ActivityConfig { get; set; } = null!;

    [field: Authored] public ActivityViewConfig ViewConfig { get; set; } = null!;
}
