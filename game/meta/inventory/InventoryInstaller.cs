/*
 * Registers the inventory's own classes, lets one installer per feature add its bindings to the
 * same container, and then binds the pools for the cards of the UI. The labels are only passed on
 * here; the features' initializers use them later to load configs. Nothing is loaded during
 * installation.
 */
namespace Vortane.Meta.Features.Inventory;

/// <summary>Binds currencies, heroes, equipment and slots. Each label is the name of a folder or a list of configs.</summary>
public sealed class InventoryInstaller : SceneInstaller
{
    [Authored] private string _currencyLabel = null!;
    [Authored] private string _equipmentLabel = null!;
    [Authored] private string _heroLabel = null!;
    [Authored] private string _slotLabel = null!;
    [Authored] private AssetRef<InventorySeedConfig> _seedConfig = new();
    [Authored] private TemplatePoolConfig<UIEquipmentItemCard, ReferencePoolConfig> _itemCardPool = null!;
    [Authored] private UIEquipmentItemMergeCard _mergeCardTemplate = null!;
    [Authored] private TemplatePoolConfig<UIEquipmentTokenCard, ReferencePoolConfig> _tokenCardPool = null!;
    [Authored] private TemplatePoolConfig<UIHeroItemCard, ReferencePoolConfig> _heroCardPool = null!;

    public override void Install(Container container)
    {
        container.Bind<InventoryItemRepository>().ToSelf().Single();
        // The seed reference is passed as a constructor argument because it is authored on this
        // installer and not bound in the container.
        container.Bind<InventoryInitializer>().ToSelf().WithArgs(_seedConfig).Single();
        container.Bind<InventoryFacade>().ToSelf().Single();
        new CurrencyInstaller(_currencyLabel).Install(container);
        new EquipmentInstaller(_equipmentLabel).Install(container);
        new HeroInstaller(_heroLabel).Install(container);
        new SlotInstaller(_slotLabel).Install(container);
        new SeedInstaller().Install(container);
        BindCards<UIEquipmentItemCardPool, UIEquipmentItemCard>(container, _itemCardPool);
        // Merge cards have only a template of their own and borrow the pool settings of the item
        // cards, so a change to those settings affects both pools.
        BindCards<UIEquipmentItemMergeCardPool, UIEquipmentItemMergeCard>(container, new(_mergeCardTemplate, _itemCardPool.PoolConfig));
        BindCards<UIEquipmentTokenCardPool, UIEquipmentTokenCard>(container, _tokenCardPool);
        BindCards<UIHeroItemCardPool, UIHeroItemCard>(container, _heroCardPool);
    }

    /// <summary>
    /// Binds one pool through a callback. The template factory is resolved inside it, from the
    /// services that the callback receives, and is combined with the template source and pool
    /// settings from the config.
    /// </summary>
    private static void BindCards<TPool, TCard>(Container container, TemplatePoolConfig<TCard, ReferencePoolConfig> config)
        where TPool : ScenePool<TCard>
        where TCard : SceneComponent, IPoolObject =>
        container.Bind<TPool>().ToMethod(services => services.Create<TPool>(
            new DiTemplateInstanceProvider<TCard>(config.TemplateSource, services.Resolve<ITemplateFactory>()), config.PoolConfig)).Single();
}
