namespace Vortane.Meta.Features.Rewarding;

/// <summary>Binds the services that draw and grant rewards. For a new kind of reward, it is enough to add a class.</summary>
public sealed class RewardingInstaller : SceneInstaller
{
    [Authored] private TemplatePoolConfig<UIGenericCard, ReferencePoolConfig> _cardPool = null!;

    public override void Install(Container container)
    {
        container.Bind<UIGenericCardPool>().ToSelf().WithArgs(new TemplateInstanceProvider<UIGenericCard>(_cardPool.TemplateSource), _cardPool.PoolConfig).Single();
        container.Bind<RewardPickerService>().ToSelf().Transient();
        container.Bind<RewardConverterService>().ToSelf().Transient();
        container.BindEvery<IRewardableProvider>();
        container.BindEvery<IRewardCollector>();
        container.BindEvery<IRewardConverter>();
        container.Bind<RewardCollectorService>().ToSelf().Single();
        container.Bind<ReceivedLoot>().ToSelf().Single();
        container.Bind<ReceivedLootSyncService>().ToBoth().Single();
        container.Bind<ReceivedLootInitializer>().ToSelf().Single();
    }
}
