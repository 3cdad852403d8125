/*
 * Binds the client's capsule factory as a single instance.
 */
namespace Vortane.Core.Network.Client;

public sealed class EnergyCapsuleClientInstaller : CustomScriptableInstaller
{
    public override void InstallBindings() => Container.Bind<EnergyCapsuleFactory>().ToSelf().Single();
}
