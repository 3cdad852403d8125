namespace Vortane.Core.Features.Cards.Shared;

/// <summary>Heals by hitting, however hard.</summary>
public sealed class VampirismByOutputDamageCardEffectAction : DamageCardEffectAction
{
    /// <summary>Of the maximum.</summary>
    [field: Authored] public float HpPortionRecovery { get; init; }
}
