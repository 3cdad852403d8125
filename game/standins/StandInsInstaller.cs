namespace Vortane.Core;

/// <summary>Binds the stand-ins that live as long as the program, but for those of the online services.</summary>
public sealed class StandInsInstaller : SceneInstaller
{
    public override void Install(Container container)
    {
        InstallFeatures(container);
        InstallInventory(container);
        InstallTutorials(container);
        container.Bind<ServerManualShutdownNotifier>().ToSelf().Single();
    }

    private static void InstallFeatures(Container container)
    {
        container.Bind<PlayerInitializer>().ToSelf().Single();
        container.Bind<CampaignInitializer>().ToSelf().Single();
        container.Bind<GachaInitializer>().ToSelf().Single();
        container.Bind<ShopInitializer>().ToSelf().Single();
        container.Bind<DailyRewardInitializer>().ToSelf().Single();
        container.Bind<EnergyInitializer>().ToSelf().Single();
        container.Bind<AdBonusInitializer>().ToSelf().Single();
        container.Bind<AudioSettingsInitializer>().ToSelf().Single();
        container.Bind<IPolicyService>().To<PolicyService>().Single();
        container.Bind<PlayerService>().ToSelf().Single();
        container.Bind<CampaignService>().ToSelf().Single();
        container.Bind<EnergyModel>().ToSelf().Single();
    }

    private static void InstallInventory(Container container)
    {
        container.Bind<CurrencyInitializer>().ToSelf().Single();
        container.Bind<InventoryInitializer>().ToSelf().Single();
        container.Bind<CurrencyService>().ToSelf().Single();
        container.Bind<InventoryFacade>().ToSelf().Single();
    }

    private static void InstallTutorials(Container container)
    {
        container.Bind<TutorialInitializer>().ToSelf().Single();
        container.Bind<TutorialService>().ToSelf().Single();
        container.Bind<TutorialLaunchParameters>().ToSelf().Single();
    }
}
