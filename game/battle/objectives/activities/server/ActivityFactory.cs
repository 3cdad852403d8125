/*
 * Builds an activity by pairing each task config with the scene data meant for its type. The
 * public Create indexes the scene data by config type, Find picks the data for each config, and
 * the private Create overloads choose the task class.
 */
namespace Vortane.Core.Battle.Server.Activity;

/// <inheritdoc/>
/// <param name="unitCollection">The server's units.</param>
public sealed class ActivityFactory(IReadOnlyObjectCollection<uint, UnitNetwork> unitCollection) : IActivityFactory
{
    public IActivity Create(ActivityConfig activityConfig, ActivitySceneData activityData)
    {
        ThrowHelper.ThrowIfArgumentNullOrDefault(activityConfig, nameof(activityConfig));
        ThrowHelper.ThrowIfArgumentNullOrDefault(activityData, nameof(activityData));
        // Keyed by exact type, so an activity can hold one task of each config type; a second one
        // throws here.
        var configs = activityConfig.GetAllTasks().ToDictionary(config => config.GetType());
        var tasksData = activityData.TasksData.ToDictionary(data => ConfigTypeOf(data.State));
        return new Activity(activityData.State, activityConfig, [.. configs.Values.Select(config => Create(config, Find(tasksData, config)))]);
    }

    /// <summary>
    /// Reads the config type from the generic interface of the state: one that implements
    /// IActivityTaskState&lt;SapperActivityConfig&gt; gives SapperActivityConfig. A state without
    /// such an interface throws.
    /// </summary>
    private static Type ConfigTypeOf(IActivityTaskState state) => state.GetType().GetInterfaces()
        .First(type => type.IsGenericType && type.GetGenericTypeDefinition() == typeof(IActivityTaskState<>)).GenericTypeArguments[0];

    /// <summary>A derived config uses the scene data of its base class.</summary>
    private static ActivityTaskSceneData Find(Dictionary<Type, ActivityTaskSceneData> tasksData, ActivityTaskConfig config)
    {
        // Goes from the exact type up to object, so the closest match wins. If B derives from A, a
        // config of type B takes the data for B if there is any, otherwise the data for A.
        for (var type = config.GetType(); type is not null; type = type.BaseType)
        {
            if (tasksData.TryGetValue(type, out var data))
                return data;
        }

        throw new KeyNotFoundException($"The scene has nothing for the task '{config.Id}', a {config.GetType().Name}.");
    }

    private static SapperActivityTask Create(SapperTaskSceneData data, SapperActivityConfig config) =>
        new(data.TaskState, config, data.AreaRoster, LoggerFactory.CreateLogger<SapperActivityTask>());

    /// <summary>
    /// Each cast expects the scene data class that belongs to the config, so a scene that pairs
    /// them differently fails here. A new kind of config needs its own arm, or it ends in the
    /// exception.
    /// </summary>
    private IActivityTask<ActivityTaskConfig> Create(ActivityTaskConfig config, ActivityTaskSceneData data) => config switch
    {
        ClearArenaActivityConfig clear => new ClearArenaActivityTask((ClearArenaTaskSceneData)data, clear),
        FinishOffActivityConfig finish => new FinishOffActivityTask((FinishOffTaskSceneData)data, finish),
        KillUnitsActivityConfig kill => new KillUnitsActivityTask((KillUnitsTaskSceneData)data, kill, unitCollection),
        SurviveArenaActivityConfig survive => new SurviveArenaActivityTask((SurviveArenaTaskSceneData)data, survive),
        MoveToPointActivityConfig move => new MoveToPointActivityTask((MoveToPointTaskSceneData)data, move),
        SapperActivityConfig sapper => Create((SapperTaskSceneData)data, sapper),
        CartEscortActivityConfig escort => new CartEscortActivityTask((CartEscortTaskSceneData)data, escort),
        _ => throw new NotImplementedException($"Server handler for '{config.GetType().Name}' not implemented."),
    };
}
