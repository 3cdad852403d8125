/*
 * Tests signing in and the initialisation that follows it, with failures and delays set through
 * ServiceLine. Its FailureOf is asked with the name of a call and returns the exception to raise,
 * or null to let the call pass; the tests also use it to observe calls. The last test replaces two
 * initializers in a child container to see which of them run again after a failure.
 */
namespace Vortane.Tests;

public sealed class SignInTests
{
    /// <summary>After an account has refused once, it is only tried again when the player asks for it.</summary>
    [Theory]
    [InlineData(AuthType.Anonymous, 0)]
    [InlineData(AuthType.PlatformAccount, 1)]
    public void PlayerIsAskedAgainAfterARefusalAndWaitsForANetwork(AuthType before, int refusals)
    {
        var device = new TestDevice();
        var saved = SavedValues.InMemory();
        saved.Set("AuthData", Json.Write(new { AuthType = before }));
        using var game = new TestGame(settings: new WorldSettings { Device = device, Saved = saved });
        // The counter goes down only for sign-in calls, because the name is compared first. With
        // one refusal the first call sees 1 > 0 and fails, the next sees 0 > 0 and passes; with
        // none, every call passes.
        game.World.Container.Resolve<ServiceLine>().FailureOf = call => call == "LocalAccounts.SignIn" && refusals-- > 0 ? new IOException("Not today.") : null;
        game.RunUntilScreen<UIPolicyScreen>();
        game.Press("Accept");
        // Both cases arrive here: a saved guest is asked straight away, an account after its
        // refusal.
        game.RunUntilScreen<UIAuthScreen>();
        device.IsOnline = false;
        game.Press("Guest");
        game.RunUntilScreen<UIAuthFailedScreen>();
        var failedAt = game.World.Clock.Now;
        game.RunUntilScreen<UINoInternetConnectionScreen>();
        Assert.InRange(game.World.Clock.Now - failedAt, 1.9, 2.1);
        device.IsOnline = true;
        game.RunUntilScreen<UIAuthScreen>();
        game.Press("Account");
        game.RunUntilScreen<UIMainScreen>();
        Assert.Equal(AuthType.PlatformAccount, game.World.Container.Resolve<IAuthServiceFacade>().AuthType);
        // A tap on the identity copies the player's id to the clipboard; the tick lets the tap
        // take effect.
        game.World.Pointers.Tap((UiRect)game.World.Scenes.Single<UIPlayerIdentity>().Transform);
        game.RunTicks(1);
        Assert.Equal(game.World.Container.Resolve<IPlayerIdStorage>().PlayerId, device.Clipboard);
    }

    [Theory]
    [InlineData("it would only flash up", 0.1, false)]
    [InlineData("players see why they wait", 1, true)]
    public void SigningInIsOnlyShownIfItTakesLong(string why, double delay, bool expected)
    {
        using var game = new TestGame();
        var (line, hasEnded, isShown) = (game.World.Container.Resolve<ServiceLine>(), false, false);
        line.Delay = delay;
        // Returns null for every call, so nothing fails; it merely notes that the sign-in has come
        // by.
        line.FailureOf = call =>
        {
            hasEnded |= call == "LocalAccounts.SignIn";
            return null;
        };
        game.RunUntilScreen<UIPolicyScreen>();
        game.Press("Accept");
        game.RunUntil(() =>
        {
            // The screen may be gone again when the sign-in is noted, so having seen it once is
            // enough.
            isShown |= game.Screen is UIAuthInProgressScreen;
            return hasEnded;
        });
        Assert.True(expected == isShown, why);
    }

    [Fact]
    public void FailedInitialisationGoesOnFromWhereItStopped()
    {
        using var game = TestGame.InMenu();
        // The bindings below apply to the child; the real initializers are still resolved from the
        // game's own container.
        var services = game.World.Container.CreateChild();
        var made = "";
        // Transient, so each request runs the factory again and leaves its name in made.
        services.Bind<EnergyInitializer>().ToMethod(_ => Make("energy", game.World.Container.Resolve<EnergyInitializer>())).Transient();
        // The first request writes "bonus" and throws; the second finds that word, writes "again"
        // and delivers the real initializer.
        services.Bind<AdBonusInitializer>()
            .ToMethod(_ => made.Contains("bonus") ? Make("again", game.World.Container.Resolve<AdBonusInitializer>()) : throw new IOException(Make("bonus", "The board is empty."))).Transient();
        game.ExpectError("The board is empty.");
        game.Run(() => game.States.EnterAsync(services.Create<GamePostAuthInitializationClientState>(services)).Forget());
        game.RunUntil(() => game.World.Scenes.All<UIConfirmationWindow>().Count == 1);
        game.Press("Confirm");
        game.RunUntilScreen<UIMainScreen>();
        // Starting over from the beginning would give "energy bonus energy again " instead.
        Assert.Equal("energy bonus again ", made);

        // Hands the thing back unchanged, so that an initializer or an error text can be noted
        // within the expression that uses it.
        T Make<T>(string name, T thing)
        {
            made += name + " ";
            return thing;
        }
    }
}
