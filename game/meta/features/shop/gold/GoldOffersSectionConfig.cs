namespace Vortane.Meta.Features.Shop;

public sealed class GoldOffersSectionConfig : Asset
{
    [field: Authored] public GoldOfferConfig[] Offers { get; init; } = [];

    [field: Authored] public TimeSpan UpdateInterval { get; init; } = TimeSpan.FromDays(1);

    /// <summary>The first purchase of all gives twice as much.</summary>
    [field: Authored] public bool EnablePurchaseBonus { get; init; }
}
