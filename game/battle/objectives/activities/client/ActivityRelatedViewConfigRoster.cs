/*
 * Finds a task's view config by searching the authored pairs in order for the identifier of their
 * task config.
 */
namespace Vortane.Core.Battle.Client.Activity;

/// <inheritdoc/>
public sealed class ActivityRelatedViewConfigRoster : ScriptableConfig, IReadOnlyActivityRelatedViewConfigRoster
{
    [field: Authored] public ActivityRelatedViewConfig[] Configs { get; set; } = [];

    IReadOnlyList<ActivityRelatedViewConfig> IReadOnlyActivityRelatedViewConfigRoster.Configs => Configs;

    public bool TryGetViewConfig(string activityId, [NotNullWhen(true)] out ActivityViewConfig? viewConfig)
    {
        // The first match decides; if its view config is null, the result is false, as without a
        // match.
        viewConfig = Array.Find(Configs, config => config.ActivityConfig.Id == activityId)?.ViewConfig;
        return viewConfig is not null;
    }
}
