namespace Vortane.Core.Battle.Client.Activity;

/// <summary>The view configs of all tasks.</summary>
public interface IReadOnlyActivityRelatedViewConfigRoster
{
    IReadOnlyList<ActivityRelatedViewConfig> Configs { get; }

    /// <param name="activityId">Of a task's config.</param>
    bool TryGetViewConfig(string activityId, [NotNullWhen(true)] out ActivityViewConfig? viewConfig);
}
