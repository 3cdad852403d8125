namespace Vortane.Core.Battle.Shared;

/// <summary>Something that stands, wastes away and keeps its owner under effects as long as it does.</summary>
public sealed class TotemConfig : ScriptableConfig, IEntity
{
    [field: Authored] public float Health { get; init; }

    /// <summary>The bots that come when it dies.</summary>
    [field: Authored] public BotSpawnerConfig? SpawnerConfig { get; init; }

    [field: Authored] public HpAutoLossConfig HpAutoLoss { get; init; } = new();

    [field: Authored] public Totem Template { get; init; } = null!;

    /// <summary>On its owner while it lives.</summary>
    [field: Authored] public IReadOnlyList<UnitEffectConfig> Effects { get; init; } = [];

    /// <summary>On its owner once the last of those has ended.</summary>
    [field: Authored] public IReadOnlyList<UnitEffectConfig> PostEffects { get; init; } = [];

    EntityType IEntity.Type => EntityType.Totem;
}
