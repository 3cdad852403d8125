namespace Vortane.Core.Battle;

/// <summary>Lets the configs of activities and tasks travel as their identifiers. Tasks need no place in the configuration repository.</summary>
public static class ActivityConfigSynchronization
{
    /// <summary>Travels in place of no config at all.</summary>
    public const string NullConfigId = "5e3d98e98570f178d0fa0f18cec4b655";

    /// <summary>Takes the activities that a battle knows, in place of those of the last one.</summary>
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
