namespace Vortane.Tests;

public sealed class ComingBackTests
{
    /// <summary>
    /// Her hero collects coins before she leaves, alone while she is away, and after her return. She gets all of them,
    /// once, and the result is the one that she would have seen without a break.
    /// </summary>
    [Theory]
    [InlineData("leaves", "during the battle")]
    [InlineData("leaves", "after its end")]
    [InlineData("is cut off", "during the battle")]
    [InlineData("freezes for twelve seconds", "during the battle")]
    [InlineData("quits the program", "during the battle")]
    [InlineData("loses power", "during the battle")]
    public void ResultIsThatOfTheWholeBattle(string how, string when)
    {
        using var battle = new TestBattle(dedicated: true, IdleMission.Content);
        battle.Net.Wire.Delay = 0.05;
        var profile = ProfileFile.InMemory();
        var anna = battle.Join(profile);
        // Heroes that came after hers are the last ones that her new client shows.
        TestGame[] players = [anna, battle.Join(), battle.Join(), battle.Join()];
        var hero = TestBattle.On(battle.Server, TestBattle.Hero(anna))!;
        var (coins, found) = (Coins(), 0);
        var heroes = battle.Services.Resolve<PlayerCollectionDecorator>();

        Collect();
        battle.Run(2);
        // Some of it is still on its way to the hero when she leaves, and when she comes back.
        Collect();
        battle.Run(0.1);
        // She leaves before she hears of this.
        Collect();
        switch (how)
        {
            case "leaves":
                anna.LeaveBattle();
                break;
            case "is cut off":
                // The server learns of it ten seconds later.
                Array.ForEach(players, player => player.ExpectError("ClientBattleState OnClientDisconnect"));
                battle.Net.Wire.Loss = 1;
                battle.Run(1);
                Collect();
                break;
            case "freezes for twelve seconds":
                // The server gives her up after ten. What it has sent until then is waiting for her.
                anna.ExpectError("ClientBattleState OnClientDisconnect");
                anna.Peer.IsCutOff = true;
                battle.Run(1);
                Collect();
                battle.Run(11);
                anna.Peer.IsCutOff = false;
                break;
            case "quits the program":
                anna.World.Dispose();
                anna.Peer.IsCutOff = true;
                anna = TestGame.InMenu(battle.Net, new WorldSettings { Content = IdleMission.Content }, profile);
                break;
            case "loses power":
                // She has got the coins by now, but her balance is only saved every five seconds.
                battle.Run(0.7);
                anna.Peer.IsCutOff = true;
                anna = TestGame.InMenu(battle.Net, new WorldSettings { Content = IdleMission.Content }, profile);
                break;
        }

        anna.RunUntilScreen<UIMainScreen>();
        battle.Net.Wire.Loss = 0;
        Collect();
        battle.Run(2);
        Collect();
        if (when == "after its end")
            End();
        anna.Join();
        anna.RunUntil(() => anna.World.Network.Client.Player is not null);
        if (when == "during the battle")
        {
            Collect();
            battle.Run(2);
            End();
        }

        anna.RunUntil(() => anna.World.Scenes.All<UIWinPlayerCard>().Count > 0);
        battle.Run(2);
        Assert.Equal(heroes.Count, anna.World.Scenes.All<UIWinPlayerCard>().Count);
        Assert.Equal([found], anna.World.Scenes.All<UIGenericCard>().Select(card => ((RewardCardData)card.Data!).Count));
        Assert.Equal(coins + found, Coins());
        // After the end she could come back any number of times, and double it each time.
        Assert.Equal(when == "during the battle", anna.World.Scenes.Single<DoubleRewardButton>().SceneObject.ActiveInScene);

        long Coins() => anna.World.Container.Resolve<CurrencyService>().Get("SOFT_CURRENCY").Count;

        void Collect()
        {
            var robot = battle.Spawn("hauler", new(0, 0, 9));
            battle.Server.Run(() =>
            {
                battle.Services.Resolve<LootHandleFacade>().CreateLoots(robot, hero);
                battle.Services.Resolve<IBotSpawnFacade>().DestroyBot(robot);
                foreach (var loot in battle.Services.Resolve<IReadOnlyObjectCollection<uint, Loot>>()
                             .Where(loot => loot.P2PObject.TargetId == hero.NetId && !loot.State.IsCollected).ToArray())
                {
                    loot.State.Data = new LootItemData("SOFT_CURRENCY", EntityKind.Currency, 7, EntityRarity.Common);
                    found += 7;
                    loot.State.CollectorNetId = hero.NetId;
                }
            });
        }

        void End()
        {
            battle.Server.Run(() =>
            {
                foreach (var fallen in heroes)
                    fallen.UnitNetworkState.Health = 0;
            });
            battle.RunUntil(() => battle.Services.Resolve<SurvivalModeState>().Status == BattleModeStatus.Completed);
        }
    }

    /// <summary>The computer has played her hero meanwhile.</summary>
    [Theory]
    [InlineData("reloads")]
    [InlineData("is down")]
    [InlineData("is stunned")]
    [InlineData("is caught")]
    public void WhoComesBackSeesWhatStopsHerHero(string what)
    {
        using var battle = new TestBattle(dedicated: true, IdleMission.Content);
        battle.Join();
        var anna = battle.Join();
        var hero = TestBattle.On(battle.Server, TestBattle.Hero(anna))!;
        var state = hero.UnitNetworkState;
        anna.LeaveBattle();
        anna.RunUntilScreen<UIMainScreen>();
        battle.Server.Run(() =>
        {
            switch (what)
            {
                case "reloads":
                    // Without stamina, the AI can't dodge, which would interrupt the reload.
                    (state.Stamina, state.PatronsCount, state.BehaviourState) = (0, 1, BehaviourState.Reload);
                    break;
                case "is down":
                    state.Health = 0;
                    break;
                case "is stunned":
                    var stun = battle.Services.Resolve<IConfigCollection<UnitEffectConfig>>()["stunned"];
                    hero.ServerAddUnitEffect(battle.Services.Resolve<UnitEffectStateFactory>().Create(stun, hero.Identity));
                    break;
                case "is caught":
                    var trap = (ITrap)battle.Services.Resolve<ITrapTemplateRoster>().Templates[0];
                    battle.Services.Resolve<ObjectCommandSender<ITrap>>().SendInstantiateForUnit(trap, hero.Identity, hero.Position);
                    break;
            }
        });
        anna.Join();
        anna.RunUntil(() => anna.IsPlaying);
        battle.Run(0.3);
        var magazine = (BulletsView)TestBattle.Hero(anna).View!.BulletsView!;
        Assert.Equal(what == "reloads", magazine.SceneObject.Find("Left")!.Active);
        Assert.Equal(what == "reloads", anna.World.Scenes.Single<ReloadButton>().SceneObject.Find("Loading")!.Get<Slider>()!.Value > 0);
        Assert.Equal(what == "is down" ? 0 : 1, magazine.Get<CanvasGroup>()!.Alpha);
        Assert.Equal(what == "is caught", anna.World.Scenes.All<TrapProgressBar>(inactive: true)[0].IsShowing);
        Assert.Equal(what == "is stunned", anna.World.Scenes.All<SpecialProgressBar>().Exists(bar => bar.SceneObject.Name == "Stun" && bar.IsShowing));
    }

    /// <summary>Her hero falls while she is away, too far from them to be helped. It came before theirs, so she gets it first.</summary>
    [Fact]
    public void WhoComesBackToAFallenHeroCanWatchEveryFriend()
    {
        using var battle = new TestBattle(dedicated: true, IdleMission.Content);
        var anna = battle.Join();
        var friends = new[] { battle.Join(), battle.Join() }.Select(TestBattle.Hero).ToArray();
        var hero = TestBattle.On(battle.Server, TestBattle.Hero(anna))!;
        anna.LeaveBattle();
        anna.RunUntilScreen<UIMainScreen>();
        battle.Server.Run(() =>
        {
            hero.UnitMovement.ResetMovement(hero.Position + Vector3.UnitZ * 12, Vector3.Zero);
            hero.UnitNetworkState.Health = 0;
        });
        anna.Join();
        anna.RunUntil(() => anna.IsPlaying);
        battle.Run(0.3);
        Assert.Equal([.. friends.Select(friend => TestBattle.On(anna, friend)), TestBattle.Hero(anna)], Enumerable.Range(0, 3).Select(_ =>
        {
            anna.Press("Next");
            return anna.World.Scenes.Single<BattleCamera>().Target!.SceneObject.Get<BattleUnitView>()!.UnitNetwork;
        }));
    }

    /// <summary>Her friend wins while she is away.</summary>
    [Fact]
    public void WhoFoughtHasWonTooWhenSheComesBackAfterTheVictory()
    {
        using var battle = new TestBattle(dedicated: true, IdleMission.Content);
        var anna = battle.Join();
        battle.Join();
        var state = battle.Services.Resolve<SurvivalModeState>();
        WinUntil(() => state.Wave.Index > 0);
        anna.LeaveBattle();
        anna.RunUntilScreen<UIMainScreen>();
        WinUntil(() => state.IsOver);
        var newcomer = TestGame.InMenu(battle.Net, new WorldSettings { Content = IdleMission.Content });
        Assert.Equal([1, 0], new[] { anna, newcomer }.Select(player =>
        {
            player.Join();
            player.RunUntil(() => player.World.Scenes.All<UIWinPlayerCard>().Count > 0);
            return player.World.Container.Resolve<CampaignService>().GetProgress().Missions.Count(mission => mission.IsCompleted);
        }));

        void WinUntil(Func<bool> test) => battle.Net.RunUntil(() =>
        {
            battle.Server.Run(battle.Services.Resolve<ServerKillService>().KillEnemies);
            return test();
        }, 20_000);
    }
}
