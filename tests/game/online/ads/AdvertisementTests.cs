/*
 * Tests showing advertisements, in a whole game with its poster and in a bare service with a
 * network that shows nothing. `Watch` turns the awaited result into a callback, so a test can
 * advance the game itself and look at whether the show has ended. The poster tests wait for panels
 * to open and close; the network test raises the notices by hand. The last test plays battles
 * until the menu shows an advertisement of its own accord.
 */
using Corestone.Runtime.FSM;

namespace Vortane.Tests;

public sealed class AdvertisementTests
{
    [Theory]
    [InlineData("", true)]
    [InlineData("closed early", false)]
    [InlineData("while the game is paused", true)]
    public void PosterRewardsWhoLooksAtItToTheEnd(string how, bool success)
    {
        using var game = TestGame.InMenu();
        var ads = game.World.Container.Resolve<IAdsService>();
        // With the scale at 0 scaled time stands still, so this row passes only if the poster
        // counts real time.
        if (how == "while the game is paused")
            game.World.Clock.Scale = 0;
        AdShowResult? first = null, second = null;
        game.Run(() =>
        {
            Watch(ads.ShowRewardedVideoAsync("double_reward"), result => first = result).Forget();
            Watch(ads.ShowRewardedVideoAsync("double_reward"), result => second = result).Forget();
        });
        // The second request is refused at once because the first still occupies the show; the
        // result is there before any further tick.
        Assert.Equal("Unavailable", second?.Error);
        game.RunUntil(() => game.World.Scenes.All<PosterPanel>().Count == 1);
        var openedAt = game.World.Clock.RealNow;
        if (how == "closed early")
            game.Press("Close");
        game.RunUntil(() => first is not null);
        // Closing early gives no success, but it is no error either, so the text stays empty.
        Assert.Equal((success, ""), (first!.Success, first.Error));
        // Success and a real viewing time above 2.9 seconds must go together: the full show takes
        // longer, the closed one ends sooner.
        Assert.Equal(success, game.World.Clock.RealNow - openedAt > 2.9);
        game.RunTicks(2);
        Assert.Empty(game.World.Scenes.All<PosterPanel>());
        Assert.True(ads.IsRewardedVideoAvailable);
    }

    [Fact]
    public void FailedShowEndsWithoutWordsToo()
    {
        using var world = new World();
        using var entered = world.Enter();
        var network = new SilentNetwork();
        var service = new Ads(world, network).Service;
        AdShowResult? result = null;
        Watch(service.ShowInterstitialVideoAsync("run_finished"), ended => result = ended).Forget();
        world.Tick(0.1f);
        Assert.Null(result);
        // A notice about the other kind comes first and must not pass for the end of the
        // interstitial.
        network.Notify(new AdNotice(AdKind.Rewarded, AdStep.Closed));
        network.Notify(new AdNotice(AdKind.Interstitial, AdStep.ShowFailed));
        world.Tick(0.1f);
        // The notice brings no text of its own, so the service has to supply the error.
        Assert.True(result is { Success: false, Error.Length: > 0 });
        // Counts the loads of both kinds together since the service was created, even though the
        // network failed to start.
        Assert.Equal(3, network.Loads);
    }

    [Fact]
    public void InterstitialsAreRationed()
    {
        using var game = TestGame.InMenu();
        var services = game.World.Container;
        var rules = services.Resolve<IAdsAvailabilityService>();
        game.Run(() => services.Resolve<AdsCooldownService>().StartTimer(1));
        game.RunTicks(70);
        // Time alone does not open the way: after 70 ticks with the timer set to 1 the rules still
        // refuse. The battles below have to be played first.
        Assert.False(rules.IsAdsAvailable());
        for (var i = 0; i < 4; i++)
        {
            game.Host();
            game.RunUntil(() => game.IsPlaying);
            game.LeaveBattle();
            game.RunUntilScreen<Vortane.Core.UI.Screens.Main.UIMainScreen>();
        }

        // The menu has shown an advertisement by itself.
        game.RunUntil(() => game.World.Scenes.All<PosterPanel>().Count == 1);
        game.RunUntil(() => game.World.Scenes.All<PosterPanel>().Count == 0);
        game.RunTicks(2);
        // Once shown, the advertisement uses up the allowance and the rules refuse again.
        Assert.False(rules.IsAdsAvailable());
    }

    private static async Task Watch(Task<AdShowResult> show, Action<AdShowResult> ended) => ended(await show);

    private sealed class Ads
    {
        /// <summary>
        /// The bindings must stand before `Create`, which resolves the service's dependencies from
        /// them. Initialization is not awaited, so its failing start does not hold up the test.
        /// </summary>
        public Ads(World world, IAdNetwork network)
        {
            var content = new Content([new ContentTexts { ["ads.json"] = """{ "type": "MediationAdsConfig", "id": "Ads" }""" }], typeof(MediationAdsConfig).Assembly);
            world.Container.Bind<IConfigAccessor<MediationAdsConfig>>().ToInstance(new Only(content.LoadNow<MediationAdsConfig>("ads")));
            world.Container.Bind<IAdNetwork>().ToInstance(network);
            world.Container.Install<LoggingInstaller>();
            world.Container.Bind<IPlayerIdStorage>().ToInstance(new Player());
            world.Container.Bind<IAdsAvailabilityService>().ToInstance(new Always());
            world.Container.Bind<IStateMachineStorage>().To<StateMachineStorage>().Single();
            Service = world.Container.Create<MediationAdsService>();
            Service.InitializeAsync().Forget();
        }

        public MediationAdsService Service { get; }

        private sealed record Only(MediationAdsConfig Config) : IConfigAccessor<MediationAdsConfig>;

        private sealed record Player : IPlayerIdStorage
        {
            public string? PlayerId => "ann";
        }

        /// <summary>
        /// Takes the rationing out of the way, so that a show depends on the network alone.
        /// </summary>
        private sealed class Always : IAdsAvailabilityService
        {
            public bool IsAdsAvailable() => true;
        }
    }

    private sealed class SilentNetwork : IAdNetwork
    {
        public event Action<AdNotice>? Noticed;

        /// <summary>
        /// The interface demands this event, but nothing here raises it, so subscribers need not be
        /// kept.
        /// </summary>
        public event Action<AdImpression>? Seen
        {
            add { }
            remove { }
        }

        public int Loads { get; private set; }

        public void Notify(AdNotice notice) => Noticed?.Invoke(notice);

        public void Validate()
        {
        }

        /// <summary>The game starts without this network.</summary>
        public Task Start(string applicationKey, string playerId, IReadOnlyList<AdKind> kinds) => Task.FromException(new IOException("No key."));

        /// <summary>
        /// Claims to be ready even after the failed start, and `Show` does nothing, so a show stays
        /// open until the test raises a notice.
        /// </summary>
        public bool IsReady(AdKind kind) => true;

        public void Load(AdKind kind) => Loads++;

        public void Show(AdKind kind, string placement)
        {
        }
    }
}
