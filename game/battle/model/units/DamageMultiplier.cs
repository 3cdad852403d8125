namespace Vortane.Core.Battle;

/// <summary>How much of one kind of damage reaches a unit.</summary>
public sealed class DamageMultiplier
{
    [field: Authored] public DamageType Type { get; init; } = DamageType.Fire;

    [field: Authored] public float Multiplier { get; init; } = 0.1f;
}
