namespace Vortane.Meta.Features.Inventory.Hero;

/// <summary>The currency for ranking up heroes of one class.</summary>
public sealed class HeroClassTokenConfig : CurrencyConfig
{
    [field: Authored] public HeroClass Class { get; init; }
}
