/*
 * Follows a player with a saved anonymous sign-in through the policy, a failed sign-in without a
 * network, and a successful one with an account. Each step waits for the screen it needs before it
 * presses a button.
 */
using Vortane.Core;
using Vortane.Core.UI.Screens.Auth;
using Vortane.Core.UI.Screens.Main;
using Vortane.Core.UI.Screens.NoInternetConnection;
using Vortane.Core.UI.Screens.Policy;

namespace Vortane.Tests;

public sealed class SignInTests
{
    [Fact]
    public void PlayerIsAskedAgainAfterARefusalAndWaitsForANetwork()
    {
        var device = new TestDevice();
        var saved = SavedValues.InMemory();
        saved.Set("AuthData", Json.Write(new { AuthType = AuthType.Anonymous }));
        using var game = new TestGame(settings: new WorldSettings { Device = device, Saved = saved });
        game.RunUntilScreen<UIPolicyScreen>();
        game.Press("Accept");
        game.RunUntilScreen<UIAuthScreen>();
        // The network goes before the button is pressed, so that the sign-in itself fails.
        device.IsOnline = false;
        game.Press("Guest");
        game.RunUntilScreen<UIAuthFailedScreen>();
        var failedAt = game.World.Clock.Now;
        game.RunUntilScreen<UINoInternetConnectionScreen>();
        // The failure stays for about two seconds of the game's clock before the missing network
        // is shown.
        Assert.InRange(game.World.Clock.Now - failedAt, 1.9, 2.1);
        device.IsOnline = true;
        // Once the network is back, the choice of accounts returns by itself, without a button.
        game.RunUntilScreen<UIAuthScreen>();
        game.Press("Account");
        game.RunUntilScreen<UIMainScreen>();
        Assert.Equal(AuthType.PlatformAccount, game.World.Container.Resolve<IAuthServiceFacade>().AuthType);
        Assert.True(game.World.Scenes.FindByName("Identity").Exists());
    }
}
