using Corestone.Runtime.FSM;
using Engine;
using Vortane.Core;
using Vortane.Core.UI;
using Vortane.Core.UI.Screens.Main;

namespace App;

/// <summary>What the program does by itself when it is asked to on the command line, for developers and checks.</summary>
internal sealed class DeveloperOptions(World world)
{
    public void Follow()
    {
        if (world.Device.Option("-join") is { Length: > 0 } server)
            Join(server).Forget();
        if (world.Device.Option("-exitAfter") is { Length: > 0 } seconds)
            ExitAfter(double.Parse(seconds)).Forget();
    }

    /// <summary>Goes from the menu to a server, given as host or host:port.</summary>
    private async Task Join(string server)
    {
        var address = new Uri($"{NetworkController.TransportScheme}://{server}");
        var services = world.Container;
        await Wait.Until(() => services.TryResolve<IUIService>()?.ActiveScreen is UIMainScreen);
        await MatchConnectionUtils.ConnectToServerAsync(
            services.Resolve<IStateMachine>(),
            services.Resolve<IPlayerIdStorage>(),
            services.Resolve<PlayerService>(),
            services.Resolve<InventoryFacade>(),
            services.Resolve<CampaignService>().Model.CurrentMission.Config,
            address.Host,
            address.Port > 0 ? address.Port : null);
    }

    private async Task ExitAfter(double seconds)
    {
        await Wait.RealSeconds(seconds);
        world.Quit();
    }
}
