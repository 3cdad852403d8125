namespace Vortane.Core;

public sealed class TutorialInstaller : SceneInstaller
{
    public override void Install(Container container)
    {
        container.Bind<TutorialInitializer>().ToSelf().Single();
        container.Bind<TutorialModel>().ToSelf().Single();
        container.Bind<TutorialDataProvider>().ToSelf().Single();
        container.Bind<TutorialService>().ToSelf().Single();
        container.Bind<TutorialLaunchParameters>().ToSelf().Single();
        container.Bind<TutorialModelSyncService>().ToBoth().Single();
    }
}
