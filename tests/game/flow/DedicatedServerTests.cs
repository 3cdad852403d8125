/*
 * Plays whole battles between a dedicated server and several games on one simulated network. Most
 * tests bring players in with Play, let somebody leave, vanish or send a false record, and then
 * look at three things: which screen the player sees, how many units exist, and whether the server
 * has ended. Time is simulated, so _net.Run can let minutes pass; many numbers here bracket a
 * waiting time, with one check before it is over and one after.
 */
using Engine.Tests;

namespace Vortane.Tests;

public sealed class DedicatedServerTests : IDisposable
{
    /// <summary>
    /// The error that a client logs when its connection ends without its doing; a test that causes
    /// this has to announce it.
    /// </summary>
    private const string Lost = "ClientBattleState OnClientDisconnect";

    /// <summary>
    /// All games of a test must be created on this one net, or they could not reach each other.
    /// </summary>
    private readonly TestNet _net = new();

    public void Dispose() => _net.Dispose();

    [Fact]
    public void TwoPlayersMeetAndComeBackWhenTheServerGoes()
    {
        var server = TestGame.Server(_net);
        var anna = TestGame.InMenu(_net);
        var ben = TestGame.InMenu(_net);
        Play(anna);
        Play(ben);
        // Counted on Anna's side, so Ben's unit must have reached her as well.
        Assert.Equal(2, UnitsOf(anna.World.Network.Client.Objects));
        Assert.NotNull(anna.World.Scenes.FindByName("Container"));

        // Ben goes of his own accord before the server does, so only Anna loses her connection.
        ben.LeaveBattle();
        ben.RunUntilScreen<UIMainScreen>();
        anna.ExpectError(Lost);
        server.World.Quit();
        anna.RunUntilScreen<UIMainScreen>();
        // The message may come later than the menu, hence a wait of its own.
        anna.RunUntil(() => anna.World.Scenes.All<UIToastMessage>().Any());
        Assert.Equal("The server has ended the battle.", Assert.Single(anna.World.Scenes.All<UIToastMessage>()).GetBelow<Text>()!.Content);
        Assert.False(UIScreenFade.IsAnyVisible(anna.World), "The loading screen covers the menu when the message appears.");
        // After a lost connection, the data for a return to the battle is kept.
        anna.Run(() => Assert.True(StaticObject<TimedContainer<ClientBattleStateArgs>>.HasValue()));
        // The kept data must not hinder her from joining a new server.
        TestGame.Server(_net);
        Play(anna);
    }

    [Fact]
    public void ServerWaitsForItsFirstPlayerAndEndsWithoutItsLast()
    {
        var server = TestGame.Server(_net);
        // Somebody who connects and never joins is no player.
        TestGame.InMenu(_net).Peer.Connect();
        // The server has had no player yet. That it still runs after this shows in Anna being able
        // to join.
        _net.Run(80);
        var anna = TestGame.InMenu(_net);
        Play(anna);
        anna.LeaveBattle();
        anna.RunUntilScreen<UIMainScreen>();
        // The wait for a return lies between the two checks: the server is up after 30 seconds and
        // gone after 60.
        _net.Run(30);
        Assert.False(server.World.HasEnded);
        _net.Run(30);
        Assert.True(server.World.HasEnded);
    }

    [Fact]
    public void BattleBeginsWithItsPlayersHoweverLateTheyCome()
    {
        var server = TestGame.Server(_net, "-players", "2");
        // Before the first player comes, even five minutes must not end the server or begin the
        // battle.
        _net.Run(300);
        var anna = TestGame.InMenu(_net);
        Play(anna);
        var state = server.World.Scenes.Single<SurvivalModeState>();
        _net.Run(30);
        anna.LeaveBattle();
        anna.RunUntilScreen<UIMainScreen>();
        // Longer than the 60 seconds after which a server ends once its last player has left; here
        // the battle has not begun, so it goes on waiting.
        _net.Run(100);
        Assert.False(server.World.HasEnded);
        var ben = TestGame.InMenu(_net);
        Play(ben);
        _net.Run(30);
        // Anna has left and does not count: with Ben alone, one of the two players is still
        // missing.
        Assert.Equal(BattleModeStatus.None, state.Status);
        var stage = ben.World.Scenes.Single<UISurvivalMatchmakingTimer>();
        Assert.Equal((1, "Waiting for the others …"), (stage.Get<CanvasGroup>()!.Alpha, stage.GetBelow<Text>()!.Content));
        Play(TestGame.InMenu(_net));
        _net.Run(1);
        Assert.Equal(BattleModeStatus.Matchmaking, state.Status);
        Assert.StartsWith("It begins in", stage.GetBelow<Text>()!.Content);
        // Anna's unit from before the battle is gone; only the two present have one.
        Assert.Equal(2, UnitsOf(server.World.Network.Server.Objects));
        // Enough for the countdown, which started when the second player came.
        _net.Run(15);
        Assert.Equal(BattleModeStatus.Running, state.Status);
    }

    /// <summary>
    /// An entry without an identifier stands for a place that anybody may take. With "anna" alone
    /// the server has ended after a minute without her; with the open place beside her it waits on.
    /// </summary>
    [Theory]
    [InlineData(true, "anna")]
    [InlineData(false, "anna", null)]
    public void ServerOnlyWaitsOnIfAnybodyMayCome(bool ends, params string?[] players)
    {
        var server = TestGame.Server(_net);
        // The allocation with its list of players is handed straight to the battle state, in place
        // of one that the server would obtain itself.
        server.Run(() =>
        {
            var mission = server.World.Container.Resolve<IConfigRepository>().GetByType<IMissionConfig>().Values.First();
            var allocation = new Allocation(new ServerAllocationData(mission, [.. players.Select(id => new MatchPlayer(id))]));
            server.States.EnterAsync(server.World.Container.Create<ServerBattleState>(allocation)).Forget();
        });
        _net.Run(60);
        Assert.Equal(ends, server.World.HasEnded);
    }

    /// <summary>
    /// The seconds are the end of a window of six: with 52 the server must still run after 46 and
    /// have ended by 52, counted from when the last visitor has left. The texts choose the steps
    /// below by the words they contain.
    /// </summary>
    [Theory]
    [InlineData("all have seen the result", 8)]
    [InlineData("one was away and may come back for it", 52)]
    [InlineData("one was away, but has come back for it", 8)]
    [InlineData("one was away, but only newcomers have come", 10)]
    [InlineData("the line of one was dead already, and he may come back for it", 62)]
    public void ServerMakesRoomForTheNextBattle(string why, double seconds)
    {
        var server = TestGame.Server(_net, "-players", "2");
        var anna = TestGame.InMenu(_net);
        var ben = TestGame.InMenu(_net);
        Play(anna);
        Play(ben);
        var state = server.World.Scenes.Single<SurvivalModeState>();
        _net.RunUntil(() => state.Status == BattleModeStatus.Running);
        // Covers the three cases in which Ben leaves while the battle runs and so does not see its
        // result.
        if (why.StartsWith("one", StringComparison.Ordinal))
        {
            ben.LeaveBattle();
            ben.RunUntilScreen<UIMainScreen>();
        }

        // Nobody moves, so they lose.
        _net.RunUntil(() => state.IsOver, 20_000);
        // Cut only after the end of the battle, so the server has a player who vanished without
        // leaving.
        ben.Peer.IsCutOff = why.Contains("line");
        _net.Run(1);
        // Whoever left earlier or has a dead line can't leave the result screen.
        foreach (var player in new[] { anna, ben }.Where(player => player.World.Network.ClientActive && !player.Peer.IsCutOff))
            LeaveResult(player);

        TestGame[] visitors = why.Contains("newcomers") ? [TestGame.InMenu(_net), TestGame.InMenu(_net)]
            : why.Contains("has come") ? [ben]
            : [];
        foreach (var visitor in visitors)
        {
            // For the newcomers this passes twice. These 40 seconds belong to the wait for Ben, so
            // of its 52 at most 10 remain: strangers neither end it nor start it anew.
            _net.Run(20);
            Play(visitor);
            LeaveResult(visitor);
        }

        _net.Run(seconds - 6);
        Assert.False(server.World.HasEnded, why);
        _net.Run(6);
        Assert.True(server.World.HasEnded, why);

        static void LeaveResult(TestGame player)
        {
            // Goes to the menu through the states, as the battle is already over.
            player.Run(() => player.States.EnterMenuAsync().Forget());
            player.RunUntilScreen<UIMainScreen>();
        }
    }

    [Fact]
    public void ServerEndsAfterABattleToWhichNobodyCame()
    {
        var server = TestGame.Server(_net, "-mission", "overtime");
        // A function, not a value: the state does not exist yet and is looked up again at each
        // check.
        var state = server.World.Scenes.All<SurvivalModeState>;
        _net.RunUntil(() => state().Any(state => state.IsOver), 60_000);
        // With nobody to see the result, the server stays for more than 4 seconds and at most 6.
        _net.Run(4);
        Assert.False(server.World.HasEnded);
        _net.Run(2);
        Assert.True(server.World.HasEnded);
    }

    [Fact]
    public void FullServerSaysSoUntilSomebodyLeaves()
    {
        TestGame.Server(_net);
        // Four players fill the server, so the fifth is refused.
        var players = Enumerable.Range(0, 4).Select(_ => TestGame.InMenu(_net)).ToArray();
        Array.ForEach(players, player => Play(player));
        var late = TestGame.InMenu(_net);
        late.ExpectError("DeclinedByPlayersCount");
        late.Join();
        var results = new List<ClientConnectionResult>();
        // Added after Join but before any further tick, in time for the answer. The list shows
        // that it comes just once.
        late.World.Scenes.Single<ClientAuthenticator>().OnResult += results.Add;
        late.RunUntilScreen<UINotAdmittedScreen>();
        Assert.Contains(late.World.Scenes.All<Text>(), text => text.Content == "No seat left");
        late.Press("Back");
        late.RunUntilScreen<UIMainScreen>();
        Assert.Equal([ClientConnectionResult.DeclinedByPlayersCount], results);
        // Unlike after a lost connection, nothing is kept for a return, as he was never in the
        // battle.
        late.Run(() => Assert.False(StaticObject<TimedContainer<ClientBattleStateArgs>>.HasValue()));
        // Leaving frees the seat for somebody new.
        players[0].LeaveBattle();
        late.RunTicks(100);
        Play(late);
    }

    [Fact]
    public void PlayerWhoComesBackGetsHisUnit()
    {
        var server = TestGame.Server(_net);
        var anna = TestGame.InMenu(_net);
        var ben = TestGame.InMenu(_net);
        Play(anna);
        Play(ben);
        var unit = anna.World.Network.Client.Player!.NetId;
        anna.LeaveBattle();
        anna.RunUntilScreen<UIMainScreen>();
        // The unit stays in the battle while its player is away, and others still see it.
        Assert.NotNull(ben.World.Network.Client.Objects[unit]);
        Play(anna);
        // She gets the same unit, not a new one, and sees it where the server has it, within half
        // a unit of length.
        Assert.Equal(unit, anna.World.Network.Client.Player!.NetId);
        var place = server.World.Network.Server.Objects[unit]!.Transform.Position;
        Assert.InRange(Vector3.Distance(place, anna.World.Network.Client.Player.Transform.Position), 0, 0.5f);
        Assert.Equal(2, UnitsOf(server.World.Network.Server.Objects));
    }

    /// <summary>
    /// Knowing her identifier must not be enough, whether her unit is in use or waiting for her.
    /// </summary>
    [Theory]
    [InlineData("she plays")]
    [InlineData("she has left")]
    public void WhoNamesAnotherPlayerDoesNotGetHerHero(string what)
    {
        var server = TestGame.Server(_net);
        var anna = TestGame.InMenu(_net);
        Play(anna);
        var (unit, id) = (anna.World.Network.Client.Player!.NetId, anna.World.Container.Resolve<IPlayerIdStorage>().PlayerId!);
        if (what == "she has left")
        {
            anna.LeaveBattle();
            anna.RunUntilScreen<UIMainScreen>();
        }

        var thief = TestGame.InMenu(_net);
        // The function changes the record before it is sent; all else in it stays his own.
        thief.Join(record => record with { Player = record.Player with { Id = id } });
        thief.RunUntil(() => thief.IsPlaying);
        // He is let in, but with a unit of his own. Hers is still there for her, so there are two
        // in the end.
        Assert.NotEqual(unit, thief.World.Network.Client.Player!.NetId);
        if (what == "she has left")
            Play(anna);
        Assert.True(anna.IsPlaying);
        Assert.Equal(unit, anna.World.Network.Client.Player!.NetId);
        Assert.Equal(2, UnitsOf(server.World.Network.Server.Objects));
    }

    [Fact]
    public void WhoStartsTheGameTwiceReadsThatHeIsPlaying()
    {
        // Both games read the same profile and so are the same player to the server. While the
        // first is connected, the second is declined.
        using var profile = ProfileFile.InMemory();
        var server = TestGame.Server(_net);
        var anna = TestGame.InMenu(_net, profile: profile);
        Play(anna);
        var second = TestGame.InMenu(_net, profile: profile);
        second.ExpectError("DeclinedAsPlaying");
        second.ExpectError(Lost);
        second.Join();
        second.RunUntilScreen<UINotAdmittedScreen>();
        Assert.Contains(second.World.Scenes.All<Text>(), text => text.Content == "Your hero is out already");
        Assert.Equal(1, UnitsOf(server.World.Network.Server.Objects));
        Assert.True(anna.IsPlaying);
    }

    [Theory]
    [InlineData("there is room", 1)]
    [InlineData("the server is full", 4)]
    public void WhoseProgramHasDiedComesBackToHisUnitAtOnce(string why, int players)
    {
        using var profile = ProfileFile.InMemory();
        var server = TestGame.Server(_net);
        var all = Enumerable.Range(0, players).Select(i => TestGame.InMenu(_net, profile: i == 0 ? profile : null)).ToArray();
        Array.ForEach(all, Play);
        // Started before the line is cut, so that the measured time covers only the way into the
        // battle.
        var again = TestGame.InMenu(_net, profile: profile);
        var unit = all[0].World.Network.Client.Player!.NetId;
        // The first game falls silent without saying goodbye. Unlike a second start beside a
        // living game, this one must be let in.
        all[0].Peer.IsCutOff = true;
        var start = again.World.Clock.RealNow;
        again.Join();
        again.RunUntil(() => again.IsPlaying);
        Assert.Equal(unit, again.World.Network.Client.Player!.NetId);
        // With four players, every seat is taken, one of them by his own dead connection; he must
        // get that one back, and no additional unit may appear.
        Assert.True(again.World.Clock.RealNow - start < 6, why);
        Assert.Equal(players, UnitsOf(server.World.Network.Server.Objects));
    }

    [Fact]
    public void WhoNeverSaysWhoHeIsLosesHisPlace()
    {
        TestGame.Server(_net);
        // Four connections that never send a record take all the seats.
        for (var i = 0; i < 4; i++)
            TestGame.InMenu(_net).Peer.Connect();
        // After 15 seconds they still hold their seats, so an honest player is declined; soon
        // after 20 the seats must be free.
        _net.Run(15);
        var early = TestGame.InMenu(_net);
        early.ExpectError("DeclinedByPlayersCount");
        early.Join();
        early.RunUntilScreen<UINotAdmittedScreen>();
        _net.Run(5);
        Play(TestGame.InMenu(_net));
    }

    /// <summary>
    /// Each text picks one change to an otherwise valid record, so a failure points to the one
    /// check that let it through.
    /// </summary>
    [Theory]
    [InlineData("no identifier")]
    [InlineData("an endless identifier")]
    [InlineData("an endless avatar")]
    [InlineData("no name")]
    [InlineData("no hero")]
    [InlineData("a hero that the server does not know")]
    [InlineData("a robot")]
    [InlineData("a level below all")]
    [InlineData("a level above all")]
    [InlineData("no equipment")]
    [InlineData("an item above all levels")]
    [InlineData("one thing twice")]
    [InlineData("an unknown rarity")]
    [InlineData("an unknown slot")]
    public void WhoJoinsWithAFalseRecordIsShownOut(string what)
    {
        var server = TestGame.Server(_net);
        // Anna is the witness: her battle must go on undisturbed.
        var anna = TestGame.InMenu(_net);
        Play(anna);
        var liar = TestGame.InMenu(_net);
        liar.ExpectError(Lost);
        liar.Join(record =>
        {
            var (player, hero) = (record.Player, record.Hero);
            // The robot differs from the stranger in that its config exists, but does not belong
            // to a player's hero. A text without a branch throws, so that a mistyped case can't
            // pass unnoticed.
            return what switch
            {
                "no identifier" => record with { Player = player with { Id = null! } },
                "an endless identifier" => record with { Player = player with { Id = new string('1', 10_000) } },
                "an endless avatar" => record with { Player = player with { AvatarId = new string('1', 10_000) } },
                "no name" => record with { Player = player with { Name = null! } },
                "no hero" => record with { Hero = hero with { Config = null! } },
                "a hero that the server does not know" => record with { Hero = hero with { Config = new UnitConfig { Id = "stranger" } } },
                "a robot" => record with { Hero = hero with { Config = liar.World.Container.Resolve<IConfigCollection<UnitConfig>>()["picker"] } },
                "a level below all" => record with { Hero = hero with { Level = -1 } },
                "a level above all" => record with { Hero = hero with { Level = 1000 } },
                "no equipment" => record with { Hero = hero with { Equipments = null! } },
                "an item above all levels" => record with { Hero = hero with { Equipments = [hero.Equipments[0] with { Level = int.MaxValue }] } },
                "one thing twice" => record with { Hero = hero with { Equipments = [hero.Equipments[0], hero.Equipments[0]] } },
                "an unknown rarity" => record with { Hero = hero with { Equipments = [hero.Equipments[0] with { Rarity = (EntityRarity)99 }] } },
                "an unknown slot" => record with { Hero = hero with { EquipmentSlotLevels = [new EquipmentSlotDto((EquipmentType)99, 1)] } },
                _ => throw new ArgumentException(what),
            };
        });
        // He starts from the menu, so without first waiting for the connection, the wait for the
        // menu could be over before anything was sent.
        liar.RunUntil(() => liar.World.Network.ClientActive);
        liar.RunUntilScreen<UIMainScreen>();
        Assert.Equal(1, UnitsOf(server.World.Network.Server.Objects));
        Assert.True(anna.IsPlaying);
    }

    [Fact]
    public void SecondRecordOfAConnectionChangesNothing()
    {
        var server = TestGame.Server(_net);
        var anna = TestGame.InMenu(_net);
        LobbyMemberDto sent = default;
        // The assignment also returns the record, so it is sent unchanged while a copy is kept for
        // later.
        anna.Join(record => sent = record);
        anna.RunUntil(() => anna.IsPlaying);
        // Sent past Join, over the connection that is already admitted, with only the identifier
        // changed.
        anna.Run(() => anna.World.Network.Client.Send(sent with { Player = sent.Player with { Id = "somebody else" } }));
        // Waits until the server has dealt with it; otherwise the checks could pass too early.
        anna.RunUntil(() => server.Log.Any(entry => entry.Text.Contains("another record")));
        Assert.Equal(1, UnitsOf(server.World.Network.Server.Objects));
        Assert.True(anna.IsPlaying);
    }

    /// <summary>
    /// Only objects with a UnitNetwork count, on a client as on the server.
    /// </summary>
    private static int UnitsOf(NetObjects objects) => objects.Count(thing => thing.Get<UnitNetwork>() is not null);

    private static void Play(TestGame player)
    {
        player.Join();
        player.RunUntil(() => player.IsPlaying);
    }

    /// <summary>
    /// Answers at once with the given data, so the server never waits for an allocation.
    /// </summary>
    private sealed class Allocation(IAllocationData data) : IServerAllocationService
    {
        public Task<IAllocationData?> AwaitAllocationAsync() => Task.FromResult<IAllocationData?>(data);
    }
}
