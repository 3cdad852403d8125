namespace Vortane.Meta.Features.Inventory.Hero;

/// <summary>A part of a hero. Enough of them buy the hero; further ones become class tokens.</summary>
public sealed class HeroFragmentTokenConfig : CurrencyConfig
{
    [field: Authored] public HeroItemConfig Hero { get; init; } = null!;

    [field: Authored] public int QuantityInOneClassToken { get; init; } = 5;
}
