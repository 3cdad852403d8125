/*
 * Turns command line options into tasks that run beside the world's ticks. Follow starts them
 * without waiting and returns at once, before the services of the world exist. Join therefore
 * waits for a screen before it resolves what a connection needs, and ExitAfter only waits and
 * quits. A failed join sets HasFailed before it calls Quit, so the flag is there when the main
 * loop has ended and the exit code is chosen.
 */
using Corestone.Runtime.FSM;
using Engine;
using Vortane.Core;
using Vortane.Core.UI;
using Vortane.Core.UI.Screens.Main;
using Vortane.Core.UI.Screens.Policy;
using Vortane.Meta.Features.Campaign;
using Vortane.Meta.Features.Inventory;
using Vortane.Meta.Features.Player;
using Vortane.Services.Auth;

namespace App;

/// <summary>Options of the command line that make the program act without its player, for developers and checks.</summary>
internal sealed class DeveloperOptions(World world)
{
    /// <summary>True when an option could not be carried out; the program then ends.</summary>
    public bool HasFailed { get; private set; }

    public void Follow()
    {
        if (PlayViewBuilder.TryParseServerUri(world.Device.Option("-join") ?? "", out var server))
            Join(server.Host, server.Port).Forget();
        if (world.Device.Option("-exitAfter") is { Length: > 0 } seconds)
            ExitAfter(double.Parse(seconds)).Forget();
    }

    /// <summary>Goes from the menu straight onto a server.</summary>
    private async Task Join(string host, int? port)
    {
        var services = world.Container;
        await Wait.Until(() => Screen is UIMainScreen or UIPolicyScreen);
        // Without a window nobody can accept the terms, so the wait for the main screen below
        // would never end.
        if (Screen is UIPolicyScreen && world.Device.Option("-noWindow") is not null)
        {
            world.Log.Error("This profile has not accepted the terms yet, so it can't join a server. Start it once with a window and accept them.");
            HasFailed = true;
            world.Quit();
            return;
        }

        // With a window, the player may still have to accept the terms first.
        await Wait.Until(() => Screen is UIMainScreen);
        await MatchConnectionUtils.ConnectToServerAsync(
            services.Resolve<IStateMachine>(),
            services.Resolve<IPlayerIdStorage>(),
            services.Resolve<PlayerService>(),
            services.Resolve<InventoryFacade>(),
            services.Resolve<CampaignService>().GetProgress().CurrentMission.Config,
            host,
            port);
    }

    /// <summary>
    /// Null while there is no UI service or active screen yet; the waits above then simply go on.
    /// </summary>
    private IUIScreen? Screen => world.Container.TryResolve<IUIService>()?.ActiveScreen;

    private async Task ExitAfter(double seconds)
    {
        await Wait.RealSeconds(seconds);
        world.Quit();
    }
}
