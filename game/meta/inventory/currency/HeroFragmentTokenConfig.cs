namespace Vortane.Meta.Features.Inventory.Hero;

/// <summary>Enough of these buy a hero. Who has her already gets tokens of her class for them.</summary>
public sealed class HeroFragmentTokenConfig : CurrencyConfig
{
    [field: Authored] public HeroItemConfig Hero { get; init; } = null!;

    [field: Authored] public int QuantityInOneClassToken { get; init; } = 5;
}
