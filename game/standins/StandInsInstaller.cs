namespace Vortane.Core;

/// <summary>Binds the stand-ins that live as long as the program.</summary>
public sealed class StandInsInstaller : SceneInstaller
{
    public override void Install(Container container)
    {
        container.Bind<TutorialService>().ToSelf().Single();
        container.Bind<TutorialLaunchParameters>().ToSelf().Single();
    }
}
