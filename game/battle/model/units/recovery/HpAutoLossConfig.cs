namespace Vortane.Core.Battle;

/// <summary>Lets totems and traps waste away by themselves.</summary>
public sealed class HpAutoLossConfig : IHpAutoLossConfig
{
    [field: Authored] public float Speed { get; init; }
}
