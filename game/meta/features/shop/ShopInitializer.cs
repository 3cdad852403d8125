/*
 * Loads the shop asset, then lets each section load its stored data, fill its model and start
 * saving. Run it before using the section services, since some of them keep their config only from
 * then on.
 */
namespace Vortane.Meta.Features.Shop;

/// <summary>Initialises the shop, one section after the other.</summary>
public sealed class ShopInitializer(
    DailyOffersInitializer dailyOffers,
    ArenaOffersInitializer arenaOffers,
    CaseOffersInitializer caseOffers,
    SetOffersInitializer setOffers,
    SilverOffersInitializer silverOffers,
    GoldOffersInitializer goldOffers,
    BannerOfferInitializer bannerOffer,
    World world,
    AssetRef<ShopConfig> shopConfig)
{
    public async Task InitializeAsync()
    {
        var config = await shopConfig.Load(world.Content);
        // Each section is awaited before the next begins, so an exception in one leaves the later
        // ones uninitialised.
        await dailyOffers.InitializeAsync(config.DailyOffers);
        await arenaOffers.InitializeAsync(config.ArenaOffers);
        await caseOffers.InitializeAsync(config.CaseOffers);
        await setOffers.InitializeAsync(config.SetOffers);
        await silverOffers.InitializeAsync(config.SilverOffers);
        await goldOffers.InitializeAsync(config.GoldOffers);
        await bannerOffer.InitializeAsync(config.BannerOffer);
    }
}
