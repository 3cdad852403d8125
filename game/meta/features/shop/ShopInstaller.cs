/*
 * Binds the whole shop for a scene: first the parts of each section, then the ShopInitializer that
 * starts them.
 */
namespace Vortane.Meta.Features.Shop;

public sealed class ShopInstaller : SceneInstaller
{
    [Authored] private AssetRef<ShopConfig> _shopConfig = new();

    public override void Install(Container container)
    {
        new DailyOffersInstaller().Install(container);
        new ArenaOffersInstaller().Install(container);
        new CaseOffersInstaller().Install(container);
        new SetOffersInstaller().Install(container);
        new SilverOffersInstaller().Install(container);
        new GoldOffersInstaller().Install(container);
        new BannerOfferInstaller().Install(container);
        // The asset reference is passed as an argument, while the section initializers come from
        // the bindings made above.
        container.Bind<ShopInitializer>().ToSelf().WithArgs(_shopConfig).Single();
    }
}
