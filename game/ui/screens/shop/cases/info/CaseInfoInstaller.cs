namespace Vortane.Core.UI.Screens.Shop;

/// <summary>Binds the cards of a case's contents for the window that shows them.</summary>
public sealed class CaseInfoInstaller : SceneInstaller
{
    [Authored] private TemplatePoolConfig<UICaseExcludeChanceCard, ReferencePoolConfig> _excludeChanceCardPoolConfig = null!;
    [Authored] private TemplatePoolConfig<UICaseRarityContentCard, ReferencePoolConfig> _rarityContentCardPoolConfig = null!;
    [Authored] private TemplatePoolConfig<UICaseItemProbabilityCard, ReferencePoolConfig> _itemProbabilityCardPoolConfig = null!;

    public override void Install(Container container)
    {
        Bind<UICaseExcludeChanceCardPool, UICaseExcludeChanceCard>(container, _excludeChanceCardPoolConfig);
        Bind<UICaseRarityContentCardPool, UICaseRarityContentCard>(container, _rarityContentCardPoolConfig);
        Bind<UICaseItemProbabilityCardPool, UICaseItemProbabilityCard>(container, _itemProbabilityCardPoolConfig);
    }

    /// <summary>These cards contain cards from other pools, so the factory has to be that of the same container.</summary>
    private static void Bind<TPool, TCard>(Container container, TemplatePoolConfig<TCard, ReferencePoolConfig> config)
        where TPool : ScenePool<TCard>
        where TCard : SceneComponent, IPoolObject =>
        container.Bind<TPool>().ToMethod(services => services.Create<TPool>(
            new DiTemplateInstanceProvider<TCard>(config.TemplateSource, new ContainerObjectFactory(container)), config.PoolConfig)).Single();
}
