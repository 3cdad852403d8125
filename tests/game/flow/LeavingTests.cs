using Engine.Tests;

namespace Vortane.Tests;

/// <summary>A player can leave at any moment; nothing that was in progress has an effect afterwards.</summary>
public sealed class LeavingTests : IDisposable
{
    private readonly TestNet _net = new();

    public void Dispose() => _net.Dispose();

    [Theory]
    [InlineData("the player leaves his own battle")]
    [InlineData("the player leaves a battle on a server")]
    [InlineData("the server goes")]
    public void SceneThatComesLateDoesNotReplaceTheMenu(string what)
    {
        var server = TestGame.Server(_net);
        var game = TestGame.InMenu(_net);
        var loader = new HeldSceneLoader(game.World.Container.Resolve<ISceneLoader>());
        if (what == "the player leaves his own battle")
            game.Host(services: loader);
        else
            game.Join(services: loader);
        // Leaving only makes sense once the scene has been asked for; before that there would be
        // nothing to arrive late.
        game.RunUntil(() => loader.IsAsked);
        if (what == "the server goes")
        {
            server.World.Quit();
            game.RunUntilScreen<UINotAdmittedScreen>();
            game.Press("Back");
        }
        else
        {
            // The task is not awaited, as it needs the ticks that the test runs below.
            game.Run(() => game.States.EnterMenuAsync().Forget());
        }

        game.RunUntilScreen<UIMainScreen>();
        // The scene is released when the menu already stands. The five ticks after it give a late
        // scene the time to replace the menu, if anything still waited for it.
        game.Run(loader.Release);
        game.RunTicks(5);
        Assert.IsType<UIMainScreen>(game.Screen);
        Assert.Equal("main", game.World.Scenes.Active?.Name);
        Assert.Null(game.World.Scenes.FindByName("BattleContainer"));
        Assert.False(game.World.Network.ClientActive || game.World.Network.ServerActive);
    }

    [Fact]
    public void VoiceThatConnectsLateIsHungUpAndOneThatFailsHoldsNobody()
    {
        TestGame.Server(_net);
        var game = TestGame.InMenu(_net);
        var voice = new Voice();
        game.Join(services: voice);
        // Leaves while the voice connection is still pending. The channel arrives in the next
        // step, and the battle that asked for it must hang up although it is already over.
        game.Run(() => game.States.EnterMenuAsync().Forget());
        game.Run(() => voice.Connected.SetResult(new StubVoiceChannel("match")));
        Assert.Equal("match", voice.LeftChannel);
        Assert.False(game.World.Network.ClientActive);

        game.ExpectError("The line is dead.");
        // Connected is completed by now, so the second join gets its channel at once; this time it
        // is leaving the channel that fails. The player must reach the menu all the same.
        voice.Fails = true;
        game.Join(services: voice);
        game.RunUntil(() => game.IsPlaying);
        game.LeaveBattle();
        game.RunUntilScreen<UIMainScreen>();
        Assert.False(game.World.Network.ClientActive);
    }

    [Fact]
    public void ServicesOfABattleEndBeforeItsNetwork()
    {
        var game = TestGame.InMenu(_net);
        game.Host();
        game.RunUntil(() => game.IsPlaying);
        // Bound into the battle's container on the next line, so that it is disposed along with
        // the battle's other services.
        var service = new Service(game.World.Network);
        ((BattleState)game.State!).BattleContainer.Bind<IDisposable>().ToInstance(service);
        game.LeaveBattle();
        game.RunUntilScreen<UIMainScreen>();
        Assert.True(service.EndedInTime);
    }

    [Theory]
    [InlineData(typeof(UIPolicyScreen))]
    [InlineData(typeof(UINoInternetConnectionScreen))]
    [InlineData(typeof(UIAuthScreen))]
    [InlineData(typeof(UIAuthFailedScreen))]
    [InlineData(typeof(UIMainScreen))]
    public void ProgramEndsOnTheWayToTheMenu(Type at)
    {
        // The connection screen appears when the device is offline from the start, the auth
        // screens when anonymous AuthData has been saved.
        var device = new TestDevice { IsOnline = at != typeof(UINoInternetConnectionScreen) };
        var saved = SavedValues.InMemory();
        if (at == typeof(UIAuthScreen) || at == typeof(UIAuthFailedScreen))
            saved.Set("AuthData", Json.Write(new { AuthType = AuthType.Anonymous }));
        var game = new TestGame(_net, new WorldSettings { Device = device, Saved = saved });
        game.RunUntilScreen<UIPolicyScreen>();
        if (at != typeof(UIPolicyScreen))
            game.Press("Accept");
        if (at == typeof(UIAuthFailedScreen))
        {
            game.RunUntilScreen<UIAuthScreen>();
            // Goes offline only after the auth screen is reached. Offline from the start would
            // lead to the connection screen instead, and signing in as guest could not fail.
            device.IsOnline = false;
            game.Press("Guest");
        }

        game.RunUntil(() => game.Screen?.GetType() == at);
        Close(game);
    }

    [Theory]
    [InlineData("is loading", true)]
    [InlineData("is loading", false)]
    [InlineData("is about to begin", true)]
    [InlineData("is about to begin", false)]
    [InlineData("is running", true)]
    [InlineData("is running", false)]
    public void ProgramEndsWhileABattle(string what, bool isOwn)
    {
        TestGame.Server(_net);
        var game = TestGame.InMenu(_net);
        var loader = new HeldSceneLoader(game.World.Container.Resolve<ISceneLoader>());
        object[] services = what == "is loading" ? [loader] : [];
        if (isOwn)
            game.Host(services: services);
        else
            game.Join(services: services);
        // Three moments of one entry: the scene is asked for but held back, the client has just
        // become active, or the battle is being played.
        game.RunUntil(() => what == "is loading" ? loader.IsAsked : what == "is running" ? game.IsPlaying : game.World.Network.ClientActive);
        Close(game);
    }

    /// <summary>
    /// Two ticks are all the game gets to end after Quit, so a state that waits for something, such
    /// as a held scene, fails here.
    /// </summary>
    private static void Close(TestGame game)
    {
        game.World.Quit();
        game.RunTicks(2);
        Assert.True(game.World.HasEnded, "The present state holds the end up.");
        Assert.IsType<GameClientShutdownState>(game.State);
        Assert.False(game.World.Network.ClientActive || game.World.Network.ServerActive);
    }

    private sealed class Service(WorldNetwork network) : IDisposable
    {
        public bool EndedInTime { get; private set; }

        /// <summary>
        /// Records whether the network was still hosting at the moment of disposal. Had the network
        /// stopped first, this would be false.
        /// </summary>
        public void Dispose() => EndedInTime = network.IsHost;
    }

    private sealed class Voice : IVoiceService
    {
        /// <summary>
        /// The test completes this itself. Both joins get the same task, so once it is completed
        /// later connections succeed immediately.
        /// </summary>
        public TaskCompletionSource<IVoiceChannel> Connected { get; } = new();

        public string? LeftChannel { get; private set; }

        public bool Fails { get; set; }

        public IReadOnlyList<IVoiceChannel> Channels => [];

        public Task InitializeAsync() => Task.CompletedTask;

        public Task LoginAsync(string userName) => Task.CompletedTask;

        public Task DeinitializeAsync() => Task.CompletedTask;

        public Task<IVoiceChannel> ConnectToChannelAsync(string channelName) => Connected.Task;

        public Task LeaveChannelAsync(string channelName)
        {
            // The name is noted before the outcome is decided, so a failed attempt to leave is
            // recorded as well.
            LeftChannel = channelName;
            return Fails ? Task.FromException(new IOException("The line is dead.")) : Task.CompletedTask;
        }
    }
}
