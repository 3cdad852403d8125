/*
 * Binds LootFactory and the LootHandleFacade that takes it as a constructor argument.
 */
namespace Vortane.Core.Network.Server;

public sealed class LootServerInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.Bind<LootFactory>().ToBoth().Single();
        container.Bind<LootHandleFacade>().ToBoth().Single();
    }
}
