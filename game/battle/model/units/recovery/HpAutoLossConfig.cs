namespace Vortane.Core.Battle;

/// <summary>Makes totems and traps lose health over time.</summary>
public sealed class HpAutoLossConfig : IHpAutoLossConfig
{
    [field: Authored] public float Speed { get; init; }
}
