/*
 * Binds the server's totem classes as single instances, so the one TotemHandleFacade resolved at
 * the start serves the whole battle.
 */
namespace Vortane.Core.Network.Server;

public sealed class TotemServerInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.Bind<TotemFactory>().ToBoth().Single();
        container.Bind<TotemEffectDataFactory>().ToBoth().Single();
        container.Bind<TotemHandleFacade>().ToBoth().Single();
        container.Bind<TotemHostUniHandleFacadeFactory>().ToBoth().Single();
    }
}
