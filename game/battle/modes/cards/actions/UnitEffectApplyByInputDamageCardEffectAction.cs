namespace Vortane.Core.Features.Cards.Shared;

/// <summary>Gives the unit an effect when it is hit.</summary>
public sealed class UnitEffectApplyByInputDamageCardEffectAction : DamageCardEffectAction
{
    /// <summary>From 0 to 1.</summary>
    [field: Authored] public float Chance { get; init; }

    [field: Authored("unitEffectConfig")] public UnitEffectConfig EffectConfig { get; init; } = null!;
}
