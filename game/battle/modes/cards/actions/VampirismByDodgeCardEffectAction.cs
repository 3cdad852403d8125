namespace Vortane.Core.Features.Cards.Shared;

/// <summary>Heals by dodging.</summary>
public sealed class VampirismByDodgeCardEffectAction : CardEffectAction
{
    /// <summary>From 0 to 1.</summary>
    [field: Authored] public float Chance { get; init; }

    /// <summary>The share of the maximum health.</summary>
    [field: Authored] public float HpPortionRecovery { get; init; }
}
