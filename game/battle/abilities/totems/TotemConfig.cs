namespace Vortane.Core.Battle.Shared;

/// <summary>An object that loses health over time and gives its owner effects as long as it stands.</summary>
public sealed class TotemConfig : ScriptableConfig, IEntity
{
    [field: Authored] public float Health { get; init; }

    /// <summary>The bots that come when it dies.</summary>
    [field: Authored] public BotSpawnerConfig? SpawnerConfig { get; init; }

    [field: Authored] public HpAutoLossConfig HpAutoLoss { get; init; } = new();

    [field: Authored] public Totem Template { get; init; } = null!;

    /// <summary>Given to its owner while it stands.</summary>
    [field: Authored] public IReadOnlyList<UnitEffectConfig> Effects { get; init; } = [];

    /// <summary>Given to its owner after the last of those effects has ended.</summary>
    [field: Authored] public IReadOnlyList<UnitEffectConfig> PostEffects { get; init; } = [];

    EntityType IEntity.Type => EntityType.Totem;
}
