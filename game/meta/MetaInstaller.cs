namespace Vortane.Infrastructure;

/// <summary>Binds small services that the menu and its features share.</summary>
public sealed class MetaInstaller : SceneInstaller
{
    public override void Install(Container container)
    {
        container.Bind<IRandom>().To<GlobalRandom>().Single();
        container.Bind<ClientMetaDataService>().ToSelf().Single();
        container.Bind<LanguageService>().ToSelf().Single();
        container.Bind<OfferPayment>().ToSelf().Single();
    }
}
