/*
 * Creates the controller, whose polling begins in its constructor, gives it a manual notifier and
 * binds both instances, so that other code can set that notifier or add further ones.
 */
namespace Vortane.Core.Systems.Server.Shutdown;

/// <summary>Lets a server end itself.</summary>
public sealed class ServerShutdownSystemInstaller : SceneInstaller
{
    public override void Install(Container container)
    {
        var controller = new ServerShutdownController(World);
        var notifier = new ServerManualShutdownNotifier();
        controller.AddNotifier(notifier);
        container.Bind<ServerShutdownController>().ToBoth().ToInstance(controller);
        container.Bind<ServerManualShutdownNotifier>().ToInstance(notifier);
    }
}
