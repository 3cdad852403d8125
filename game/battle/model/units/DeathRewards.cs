namespace Vortane.Core.Battle;

/// <summary>What a defeated unit yields.</summary>
public sealed class DeathRewards
{
    public const int MinExp = 0;
    public const int MaxExp = 1000;

    [field: Authored] public int Exp { get; init; }

    [field: Authored] public EnergyCapsuleConfig? EnergyCapsule { get; init; }

    /// <summary>How far around the body its loot lands.</summary>
    [field: Authored] public float SpawnRadius { get; init; } = 1.5f;

    /// <summary>What the loot grants.</summary>
    [field: Authored] public RewardSourceConfig? RewardSource { get; init; }
}
