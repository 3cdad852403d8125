namespace Vortane.Core.Features.Cards.Shared;

/// <summary>Heals by dodging.</summary>
public sealed class VampirismByDodgeCardEffectAction : CardEffectAction
{
    /// <summary>Up to 1.</summary>
    [field: Authored] public float Chance { get; init; }

    /// <summary>Of the maximum.</summary>
    [field: Authored] public float HpPortionRecovery { get; init; }
}
