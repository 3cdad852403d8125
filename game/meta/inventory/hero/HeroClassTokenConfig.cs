namespace Vortane.Meta.Features.Inventory.Hero;

/// <summary>What heroes of one class are ranked up with.</summary>
public sealed class HeroClassTokenConfig : CurrencyConfig
{
    [field: Authored] public HeroClass Class { get; init; }
}
