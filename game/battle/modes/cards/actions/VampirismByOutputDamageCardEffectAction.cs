namespace Vortane.Core.Features.Cards.Shared;

/// <summary>Heals the unit when it hits; the damage doesn't matter.</summary>
public sealed class VampirismByOutputDamageCardEffectAction : DamageCardEffectAction
{
    /// <summary>The share of the maximum health.</summary>
    [field: Authored] public float HpPortionRecovery { get; init; }
}
