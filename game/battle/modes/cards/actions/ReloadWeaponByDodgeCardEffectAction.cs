namespace Vortane.Core.Features.Cards.Shared;

/// <summary>Reloads by dodging.</summary>
public class ReloadWeaponByDodgeCardEffectAction : CardEffectAction
{
    /// <summary>From 0 to 1.</summary>
    [field: Authored] public float Chance { get; init; }
}
