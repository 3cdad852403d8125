namespace Vortane.Core;

/// <summary>Binds the stand-ins that live as long as the program.</summary>
public sealed class StandInsInstaller : SceneInstaller
{
    public override void Install(Container container)
    {
        container.Bind<GachaInitializer>().ToSelf().Single();
        container.Bind<ShopInitializer>().ToSelf().Single();
        container.Bind<TutorialInitializer>().ToSelf().Single();
        container.Bind<TutorialService>().ToSelf().Single();
        container.Bind<TutorialLaunchParameters>().ToSelf().Single();
    }
}
