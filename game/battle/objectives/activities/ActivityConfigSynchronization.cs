namespace Vortane.Core.Battle;

/// <summary>Sends the configs of activities and tasks as their identifiers. Tasks need not be in the configuration repository.</summary>
public static class ActivityConfigSynchronization
{
    /// <summary>Sent when there is no config.</summary>
    public const string NullConfigId = "5e3d98e98570f178d0fa0f18cec4b655";

    /// <summary>Replaces the activities of the last battle by those of this one.</summary>
    public static void Init(IReadOnlyCollection<ActivityConfig> activityConfigs)
    {
        ThrowHelper.ThrowIfArgumentNullOrDefault(activityConfigs, nameof(activityConfigs));
        var configs = new Dictionary<string, ActivityConfigBase>();
        foreach (var activity in activityConfigs)
        {
            configs.TryAdd(activity.Id, activity);
            foreach (var task in activity.GetAllTasks())
                configs.TryAdd(task.Id, task);
        }

        World.Current.Slot<Known>().Configs = configs;
    }

    public static void WriteActivityConfig(NetWriter writer, ActivityConfigBase? config) => writer.WriteString(config?.Id ?? NullConfigId);

    public static ActivityConfigBase? ReadActivityConfig(NetReader reader)
    {
        var id = reader.ReadString();
        if (id == NullConfigId)
            return null;
        return id is not null && World.Current.Slot<Known>().Configs.TryGetValue(id, out var config) ? config
            : throw new BadDataException($"There is no activity or task '{id}'.");
    }

    private sealed class Known
    {
        public Dictionary<string, ActivityConfigBase> Configs = [];
    }
}
