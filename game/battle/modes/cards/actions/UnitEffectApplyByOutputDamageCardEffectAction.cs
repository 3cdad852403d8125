namespace Vortane.Core.Features.Cards.Shared;

/// <summary>Gives an effect to what the unit hits.</summary>
public sealed class UnitEffectApplyByOutputDamageCardEffectAction : DamageCardEffectAction
{
    /// <summary>From 0 to 1.</summary>
    [field: Authored] public float Chance { get; init; }

    [field: Authored("unitEffectConfig")] public UnitEffectConfig EffectConfig { get; init; } = null!;
}
