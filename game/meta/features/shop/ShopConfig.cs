/*
 * Groups the settings of the seven shop sections in one asset, so that a single load is enough to
 * start the shop. ShopInitializer loads it and hands each part to the initializer of the matching
 * section.
 */
namespace Vortane.Meta.Features.Shop;

/// <summary>All that the shop sells.</summary>
public sealed class ShopConfig : Asset
{
    /// <summary>
    /// Here and below, null! only quiets the compiler: a section left unassigned in the asset stays
    /// null.
    /// </summary>
    [field: Authored] public DailyOffersSectionConfig DailyOffers { get; init; } = null!;
    [field: Authored] public ArenaOffersSectionConfig ArenaOffers { get; init; } = null!;
    [field: Authored] public CaseOffersSectionConfig CaseOffers { get; init; } = null!;
    [field: Authored] public SetOffersSectionConfig SetOffers { get; init; } = null!;
    [field: Authored] public SilverOffersSectionConfig SilverOffers { get; init; } = null!;
    [field: Authored] public GoldOffersSectionConfig GoldOffers { get; init; } = null!;
    [field: Authored] public BannerOfferConfig BannerOffer { get; init; } = null!;
}
