namespace Vortane.Meta.Features.Shop;

public sealed class GoldOffersSectionConfig : Asset
{
    [field: Authored] public GoldOfferConfig[] Offers { get; init; } = [];

    [field: Authored] public TimeSpan UpdateInterval { get; init; } = TimeSpan.FromDays(1);

    /// <summary>Whether the player's first purchase gives twice as much.</summary>
    [field: Authored] public bool EnablePurchaseBonus { get; init; }
}
