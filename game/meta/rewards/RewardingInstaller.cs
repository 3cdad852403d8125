namespace Vortane.Meta.Features.Rewarding;

/// <summary>Binds how rewards are drawn and granted. A new kind of reward is a new class.</summary>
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
    }
}
