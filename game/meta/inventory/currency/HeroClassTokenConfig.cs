namespace Vortane.Meta.Features.Inventory.Hero;

/// <summary>What lifts the heroes of one class to their next rank.</summary>
public sealed class HeroClassTokenConfig : CurrencyConfig
{
    [field: Authored] public HeroClass Class { get; init; }
}
