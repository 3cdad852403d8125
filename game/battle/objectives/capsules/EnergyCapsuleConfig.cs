namespace Vortane.Core.Battle;

/// <summary>What an energy capsule holds and how likely it is dropped.</summary>
public sealed class EnergyCapsuleConfig
{
    public const float MinChance = 0;
    public const float MaxChance = 100;
    public const float MinEnergy = 0;
    public const float MaxEnergy = 100;
    public const float MinOffset = 0;
    public const float MaxOffset = 5;

    [field: Authored] public float Energy { get; init; }

    /// <summary>Per cent.</summary>
    [field: Authored] public float DropChance { get; init; }

    /// <summary>Half the side of the square in which it lands.</summary>
    [field: Authored] public float MaxRandomPositionOffset { get; init; }
}
