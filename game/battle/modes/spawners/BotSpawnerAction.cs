namespace Vortane.Core.Features.BotSpawn.Obsolete;

/// <summary>What starts or stops a spawner of the scene.</summary>
public sealed class BotSpawnerAction
{
    [Authored] private BotSpawnerTrigger? _trigger;
    [Authored] private BotSpawnerSceneData? _spawner;

    [field: Authored] public BotSpawnerActionType Type { get; private set; }

    public bool IsTriggerUsed => Type == BotSpawnerActionType.ByTrigger;

    public BotSpawnerTrigger? Trigger => IsTriggerUsed ? _trigger : null;

    public bool IsSpawnerUsed => Type is BotSpawnerActionType.BySpawnerStart or BotSpawnerActionType.BySpawnerFinish;

    /// <summary>The spawner whose start or end sets it off.</summary>
    public BotSpawnerSceneData? Spawner => IsSpawnerUsed ? _spawner : null;
}
