/*
 * Registers the initializers, services and models around the player's data, each as a single
 * instance shared by whoever asks the container. Most are asked for by their own class; the policy
 * service is asked for by its interface.
 */
namespace Vortane.Core;

/// <summary>Binds what stands in for everything that the player owns.</summary>
public sealed class MetaStandInsInstaller : SceneInstaller
{
    public override void Install(Container container)
    {
        container.Bind<PlayerInitializer>().ToSelf().Single();
        container.Bind<CurrencyInitializer>().ToSelf().Single();
        container.Bind<InventoryInitializer>().ToSelf().Single();
        container.Bind<CampaignInitializer>().ToSelf().Single();
        container.Bind<GachaInitializer>().ToSelf().Single();
        container.Bind<ShopInitializer>().ToSelf().Single();
        container.Bind<DailyRewardInitializer>().ToSelf().Single();
        container.Bind<EnergyInitializer>().ToSelf().Single();
        container.Bind<AdBonusInitializer>().ToSelf().Single();
        container.Bind<TutorialInitializer>().ToSelf().Single();
        container.Bind<IPolicyService>().To<PolicyService>().Single();
        container.Bind<AudioSettingsInitializer>().ToSelf().Single();
        // Must stay single: balances live in the instance, so a second one would start again with
        // the full energy.
        container.Bind<CurrencyService>().ToSelf().Single();
        container.Bind<EnergyModel>().ToSelf().Single();
        container.Bind<InventoryFacade>().ToSelf().Single();
        // Its constructor takes the first mission, so creating it fails when there are none.
        container.Bind<CampaignService>().ToSelf().Single();
        container.Bind<PlayerService>().ToSelf().Single();
        container.Bind<TutorialService>().ToSelf().Single();
        container.Bind<TutorialLaunchParameters>().ToSelf().Single();
        // Single, so that whoever reads the flag sees what another has set.
        container.Bind<ServerManualShutdownNotifier>().ToSelf().Single();
    }
}
