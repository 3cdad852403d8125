/*
 * Binds the server's capsule classes as single instances, so that users of the mediator share its
 * one collection.
 */
namespace Vortane.Core.Network.Server;

public sealed class EnergyCapsuleServerInstaller : CustomScriptableInstaller
{
    public override void InstallBindings()
    {
        Container.Bind<EnergyCapsulePositionCalculator>().ToSelf().Single();
        Container.Bind<EnergyCapsuleFactory>().ToSelf().Single();
        Container.Bind<EnergyCapsuleChanceDropper>().ToSelf().Single();
        // Also bound as IDisposable, because its Dispose destroys the capsules not yet collected.
        Container.Bind<EnergyCapsuleMediator>().ToSelf().And<IDisposable>().Single();
    }
}
