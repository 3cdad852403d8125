namespace Vortane.Core.Battle;

/// <summary>What a defeated unit yields.</summary>
public sealed class DeathRewards : INormalised
{
    public const int MinExp = 0;
    public const int MaxExp = 1000;

    [field: Authored] public int Exp { get; init; }

    [field: Authored] public EnergyCapsuleConfig? EnergyCapsule { get; init; }

    /// <summary>How far around the body its loot lands.</summary>
    [field: Authored] public float SpawnRadius { get; init; } = 1.5f;

    /// <summary>What the loot grants.</summary>
    [field: Authored] public RewardSourceConfig? RewardSource { get; init; }

    void INormalised.Normalise(string address)
    {
        if (Exp is < MinExp or > MaxExp)
            throw new InvalidOperationException($"gives {Exp} experience; it has to be {MinExp} to {MaxExp}.");
    }
}
