/*
 * Brings a game client to the main menu on a simulated net, breaks one thing, starts a battle and
 * checks where the player ends up. Own battles begin through Host or the Play button and fall back
 * to the main screen, some after a Confirm; battles on a server begin through Join and end on
 * UINotAdmittedScreen, which Back closes. Expected errors are announced before the step that
 * causes them. ComesBackAndPlays closes nearly all the tests by starting another battle, so a menu
 * that merely looks intact is not enough.
 */
using System.Text;
using Engine.Tests;

namespace Vortane.Tests;

/// <summary>Whatever goes wrong on the way into a battle, players return to a menu from which they can play.</summary>
public sealed class FailedEntryTests : IDisposable
{
    /// <summary>
    /// Game and server of a test meet on this net. xUnit creates the class anew for each case, so
    /// no connection outlives the case that made it.
    /// </summary>
    private readonly TestNet _net = new();

    public void Dispose() => _net.Dispose();

    [Theory]
    [InlineData("nobody is admitted", "Client authentication declined by players limit")]
    [InlineData("a scene is missing", "scenes/nowhere")]
    [InlineData("no scene has installers", "need exactly one CompositionRoot")]
    [InlineData("an unknown mode", "ServerBattleMode for 'UnheardOfModeConfig' not implemented")]
    public void OwnBattle(string fault, string error)
    {
        var game = TestGame.InMenu(_net);
        game.ExpectError(error);
        // Each fault changes one property of the mission that Host passes in, so the error can
        // have no second cause. A misspelt fault throws instead of quietly testing a healthy
        // mission.
        game.Host(mission => fault switch
        {
            "nobody is admitted" => new OtherMission(mission) { PlayersLimit = 0 },
            "a scene is missing" => new OtherMission(mission) { Scenes = [Scene("scenes/nowhere")] },
            "no scene has installers" => new OtherMission(mission) { Scenes = [Scene("scenes/main")] },
            "an unknown mode" => new OtherMission(mission) { BattleMode = new UnheardOfModeConfig() },
            _ => throw new ArgumentException(fault),
        });
        // A missing scene is reported in a window that waits for the player; without Confirm the
        // main screen would not be reached. The other faults lead back without any input.
        if (fault == "a scene is missing")
        {
            game.RunUntil(() => game.World.Scenes.All<UIConfirmationWindow>().Count == 1);
            game.Press("Confirm");
        }

        ComesBackAndPlays(game);
    }

    [Fact]
    public void DamagedBattleCostsNoEnergy()
    {
        // The test keeps this object because the running game goes on reading from it: the scene
        // is repaired below by changing the entry.
        var texts = new ContentTexts { ["scenes/rust-harbour.json"] = "" };
        var game = DamagedGame(texts);
        var currencies = game.World.Container.Resolve<CurrencyService>();
        var energy = currencies.Get("ENERGY").Count;
        game.Press("Play");
        // The open window shows that the attempt has failed, so the energy is compared after the
        // failure and not before the game has got that far.
        game.RunUntil(() => game.World.Scenes.All<UIConfirmationWindow>().Count == 1);
        Assert.Equal(energy, currencies.Get("ENERGY").Count);
        game.Press("Confirm");
        game.RunUntilScreen<UIMainScreen>();
        // Puts the real scene back. Otherwise the second Play in ComesBackAndPlays would fail on
        // the same damaged text.
        texts["scenes/rust-harbour.json"] = Encoding.UTF8.GetString(GameContent.Files.Read("scenes/rust-harbour.json")!);
        ComesBackAndPlays(game);
    }

    [Fact]
    public void PlayerForWhomThereIsNoUnitIsSentBack()
    {
        var game = TestGame.InMenu(_net);
        game.ExpectError("no room for anybody");
        game.Host();
        // The handler on the next line needs the battle's container, and it has to be attached
        // before the player's unit is added. It throws out of Added, so the failure strikes while
        // the unit is being registered.
        game.RunUntil(() => game.World.Network.ServerActive);
        ((BattleState)game.State!).BattleContainer.Resolve<IObjectCollection<uint, UnitNetwork>>().Added += _ => throw new InvalidOperationException("no room for anybody");
        ComesBackAndPlays(game);
    }

    /// <summary>
    /// The number is how many seconds the net runs before the refusal has to be on screen. A silent
    /// server gets 21, just beyond the 20 that the expected error names; answers and local failures
    /// get 1. The case without a server expects no error text, so its errors array is empty.
    /// </summary>
    [Theory]
    [InlineData("no server", 12)]
    [InlineData("a server that says nothing", 21, "Disconnect by timer 20s")]
    [InlineData("an unknown answer", 1, "unknown result 7")]
    [InlineData("an unknown mission", 1, "IMissionConfig with Id 'rust-harbour' not found.", "which this version does not know")]
    [InlineData("a mission that can't be loaded", 1, "no scene today")]
    public void BattleOnAServer(string fault, int seconds, params string[] errors)
    {
        if (fault != "no server")
        {
            var server = TestGame.Server(_net);
            // With null the Oracle says nothing and the client has to give up by its own timer;
            // with 7 it replies at once with a result the client does not know.
            if (fault is "a server that says nothing" or "an unknown answer")
                server.World.Scenes.Single<NetworkController>().ReplaceAuthenticator<Oracle>().Answer = fault == "an unknown answer" ? 7 : null;
        }

        var game = TestGame.InMenu(_net);
        Array.ForEach(errors, game.ExpectError);

        // Two of the faults lie with the client and are handed to the joining battle as
        // replacement services. The other three come from the server or its absence and need none,
        // but are listed so that an unknown name throws.
        game.Join(services: fault switch
        {
            "an unknown mission" => [new ConfigCollection<IMissionConfig>(WithoutMissions(game.World))],
            "a mission that can't be loaded" => [new HeldSceneLoader(game.World.Container.Resolve<ISceneLoader>()).Failing("no scene today")],
            "no server" or "a server that says nothing" or "an unknown answer" => [],
            _ => throw new ArgumentException(fault),
        });
        // A fixed time instead of RunUntil: a refusal that comes too late fails the test.
        _net.Run(seconds);
        Assert.IsType<UINotAdmittedScreen>(game.Screen);
        game.Press("Back");
        // A refused battle must not stay behind as one to go back to, as a battle with a lost
        // connection does.
        game.Run(() => Assert.False(StaticObject<TimedContainer<ClientBattleStateArgs>>.HasValue()));
        ComesBackAndPlays(game);
    }

    [Fact]
    public void BattleOnAServerThatCannotBeRead()
    {
        // The server has intact content and only the client's scene is damaged. The player must
        // therefore read about damage, not about another version.
        TestGame.Server(_net);
        var game = DamagedGame(new ContentTexts { ["scenes/rust-harbour.json"] = "" });
        game.Join();
        game.RunUntilScreen<UINotAdmittedScreen>();
        Assert.Contains(game.World.Scenes.All<Text>(), text => text.Content == "Vortane is damaged");
    }

    /// <summary>The two sides would not see the same battle.</summary>
    [Fact]
    public void BattleOfAGameWithOtherRobots()
    {
        TestGame.Server(_net);
        // The server runs with its default content and the client with UnitContent.All, which is
        // enough for a refusal although neither side is damaged.
        var game = TestGame.InMenu(_net, new WorldSettings { Content = UnitContent.All });
        game.Join();
        game.RunUntilScreen<UINotAdmittedScreen>();
        Assert.Contains(game.World.Scenes.All<Text>(), text => text.Content == "Another version");
        game.Press("Back");
        ComesBackAndPlays(game);
    }

    /// <summary>All names are the same, but the parts of a hero have other places, so that his state means something else.</summary>
    [Fact]
    public void BattleOfAGameWithOtherHeroes()
    {
        TestGame.Server(_net);
        var unit = Encoding.UTF8.GetString(GameContent.Files.Read("battle/unit.json"));
        // Swaps the two names by way of a placeholder: "A B" becomes "? B", then "? A", then "B
        // A". Replacing directly would leave the same name in both places. It works as long as the
        // file contains no other question mark.
        unit = unit.Replace("UnitHealthState", "?").Replace("UnitNetworkInput", "UnitHealthState").Replace("?", "UnitNetworkInput");
        var game = TestGame.InMenu(_net, new WorldSettings { Content = GameContent.OpenAtOnce(new ContentTexts { ["battle/unit.json"] = unit }) });
        game.ExpectError("can't be read, so it is left out");
        game.ExpectError("OnClientDisconnect");
        game.Join();
        game.RunUntilScreen<UINotAdmittedScreen>();
        Assert.Contains(game.World.Scenes.All<Text>(), text => text.Content == "Another version");
        game.Press("Back");
        ComesBackAndPlays(game);
    }

    /// <summary>In the menu, with a first battle that can't be read.</summary>
    private TestGame DamagedGame(ContentTexts texts)
    {
        // Goes through the policy screen itself instead of using TestGame.InMenu, because the
        // damaged scene is reported on the way to the menu and the error has to be announced
        // before that way is run.
        var game = new TestGame(_net, new WorldSettings { Content = GameContent.OpenAtOnce(texts) });
        game.ExpectError("scenes/rust-harbour.json");
        game.RunUntilScreen<UIPolicyScreen>();
        game.Press("Accept");
        game.RunUntilScreen<UIMainScreen>();
        return game;
    }

    /// <summary>
    /// Holds one currency and no mission, so the client finds nothing under 'rust-harbour' although
    /// the server offers it.
    /// </summary>
    private static ConfigRepository WithoutMissions(World world)
    {
        var configs = world.Container.Create<ConfigRepository>();
        configs.Add(new CurrencyConfig { Id = "coins" });
        return configs;
    }

    /// <summary>
    /// Waits for the network to be down on both sides before pressing Play. The main screen alone
    /// does not prove that, and IsPlaying could otherwise still speak of the failed battle.
    /// </summary>
    private static void ComesBackAndPlays(TestGame game)
    {
        game.RunUntilScreen<UIMainScreen>();
        game.RunUntil(() => !game.World.Network.ClientActive && !game.World.Network.ServerActive);
        game.Press("Play");
        game.RunUntil(() => game.IsPlaying);
    }

    private static ISceneData Scene(string address) => new SceneLoadingState.Args(new SceneAssetReference(address), SceneLoad.Single, setActive: true, callbacks: null);

    /// <summary>A server that misbehaves.</summary>
    private sealed class Oracle : Authenticator
    {
        /// <summary>
        /// Null means that a connecting peer gets no reply.
        /// </summary>
        public int? Answer { get; set; }

        protected override void OnServerAuthenticate(Peer peer)
        {
            // C# lets any int be cast to an enum, so a number without a named result reaches the
            // client too.
            if (Answer is { } answer)
                peer.Send(new AuthResponse((ClientConnectionResult)answer, "rust-harbour"));
        }
    }

    /// <summary>
    /// Exists to be a mode without a server implementation. Its name is part of the error that
    /// OwnBattle expects, so both have to be renamed together.
    /// </summary>
    private sealed class UnheardOfModeConfig : BattleModeConfig;
}
