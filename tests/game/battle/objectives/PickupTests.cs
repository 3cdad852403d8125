/*
 * Plays short battles with a server and its clients in one process and checks what defeated robots
 * leave behind: energy capsules, loot and streak cores. A test spawns a robot, kills it through
 * the damage service inside battle.Server.Run, lets time pass with Run, RunUntil or single network
 * ticks, and then looks at the objects of the server or of a client. Both sides hold their own
 * copies, so On finds the server's unit for a client's hero, and Loots reads the loot collection
 * of whichever game it is given. Event handlers have to be attached before the step that raises
 * the event, as nothing is replayed to them.
 */
namespace Vortane.Tests;

public sealed class PickupTests
{
    /// <summary>
    /// A robot drops energy for the whole team and coins for each player: one player picks up the capsule, and all get
    /// its energy.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void RobotsLeaveEnergyAndLoot(bool dedicated)
    {
        using var battle = new TestBattle(dedicated, UnitContent.All);
        var (one, other) = (battle.Join(), battle.Join());
        var (collector, far) = (On(battle, one), On(battle, other));
        // The balance before the kill. The robot's reward is added to it below, so that from then
        // on the variable holds the expected total.
        var coins = one.World.Container.Resolve<CurrencyService>().Get("SOFT_CURRENCY").Count;
        battle.Server.Run(() =>
        {
            // About 17 units from where the robot will fall at (0, 0, 9), so that nothing is
            // picked up before the drops have been counted.
            foreach (var hero in battle.Services.Resolve<PlayerCollectionDecorator>())
                hero.Transform.Position = new(-12, 0, -3);
            // Both start from zero, so the range of 20 to 25 further down measures what this one
            // capsule gave.
            collector.UnitNetworkState.Energy = far.UnitNetworkState.Energy = 0;
        });
        var robot = battle.Spawn("hauler", new(0, 0, 9));
        // The amount is read from the robot's own configuration, so a change of balance there
        // doesn't break the test. Single throws if the reward lists this currency twice or not at
        // all.
        coins += robot.UnitNetworkState.UnitConfig!.DeathRewards!.RewardSource!.Currencies.Single(currency => currency.Entity.Id == "SOFT_CURRENCY").Quantity;
        battle.Server.Run(() => battle.Services.Resolve<IDamageService>().KillInstantly(collector, robot));
        battle.Run(1);
        Assert.Single(one.World.Scenes.All<EnergyCapsule>());
        // At least one piece for each player in the battle. The next check asks that the client
        // knows of as many pieces as the server.
        Assert.True(Loots(one).Count >= battle.Services.Resolve<PlayerCollectionDecorator>().Count);
        Assert.Equal(Loots(one).Count, Loots(battle.Server).Count);

        // The player sees it fly all the way to the hero.
        var hasArrived = false;
        one.World.Scenes.All<EnergyCapsule>()[0].Collected += _ => hasArrived = true;
        // Only the collector is moved. The other hero stays far away, and yet must have the energy
        // as well.
        battle.Server.Run(() => collector.Transform.Position = battle.Server.World.Scenes.All<EnergyCapsule>()[0].Transform.Position);
        battle.Run(2);
        Assert.True(hasArrived);
        Assert.Empty(one.World.Scenes.All<EnergyCapsule>());
        Assert.All([collector, far], hero => Assert.InRange(hero.UnitNetworkState.Energy, 20, 25));

        // The player's own coins come to the hero, those of the others stay.
        for (var step = 0; step < 8; step++)
        {
            // Walks once around the place where the robot fell. 0.785 is about an eighth of a
            // turn, and the factor 1.5 applies to the centre as well: step 0 gives (0, 0, 7) * 1.5
            // = (0, 0, 10.5), step 4 gives (0, 0, 5) * 1.5 = (0, 0, 7.5), so the circle has the
            // radius 1.5 around (0, 0, 9).
            battle.Server.Run(() => collector.Transform.Position = new Vector3(MathF.Sin(step * 0.785f), 0, 6 + MathF.Cos(step * 0.785f)) * 1.5f);
            battle.Run(0.3);
        }

        battle.Run(2);
        // TargetId names the hero a piece belongs to. The collector walked among the pieces of
        // both, so this pair of checks shows that ownership decides, not distance.
        Assert.DoesNotContain(Loots(battle.Server), loot => loot.P2PObject.TargetId == collector.NetId);
        Assert.Contains(Loots(battle.Server), loot => loot.P2PObject.TargetId == far.NetId);
        // An exact comparison: coins meant for the other player would make the balance too high.
        Assert.Equal(coins, one.World.Container.Resolve<CurrencyService>().Get("SOFT_CURRENCY").Count);

        // What is still on the ground at the end of a wave is collected automatically.
        battle.Server.Run(battle.Services.Resolve<SurvivalModeState>().Wave.SetDestroyed);
        battle.Run(0.2);
        // The player leaves only 0.2 s after the wave has ended, and must still have the coins
        // back in the menu.
        other.LeaveBattle();
        other.RunUntilScreen<UIMainScreen>();
        battle.Run(3);
        Assert.Empty(Loots(battle.Server));
        // The expected total was worked out from the first player's balance, so this relies on
        // both players starting with the same amount.
        Assert.Equal(coins, other.World.Container.Resolve<CurrencyService>().Get("SOFT_CURRENCY").Count);
    }

    /// <summary>
    /// Watches the scale of a piece of loot tick by tick: it has to be zero when the piece is first
    /// seen and must not shrink afterwards. A piece that appeared at full size for one frame would
    /// fail.
    /// </summary>
    [Fact]
    public void LootGrowsFromItsFirstFrameOn()
    {
        using var battle = new TestBattle(content: UnitContent.All);
        var robot = battle.Spawn("hauler", new(0, 0, 9));
        // Not awaited, because the task can only go on when the ticks below bring the next frame.
        battle.Server.Run(() => ShootIt().Forget());
        var sizes = new List<float>();
        for (var tick = 0; tick < 20; tick++)
        {
            battle.Net.Tick();
            // Take(1) yields nothing as long as there is no loot, so the first entry of the list
            // is the size in the first tick that has a piece, however many ticks pass before it.
            sizes.AddRange(Loots(battle.Server).Take(1).Select(loot => loot.SceneObject.Find("Own/Look")!.Transform.LocalScale.X));
        }

        Assert.Equal(0, sizes[0]);
        // Comparing the list with its sorted copy allows equal neighbours but no step back: 0,
        // 0.4, 0.4, 1 passes and 0, 0.4, 0.3 doesn't.
        Assert.Equal(sizes.Order(), sizes);

        // Within a frame, as shots do.
        async Task ShootIt()
        {
            await Wait.NextFrame();
            battle.Services.Resolve<IDamageService>().KillInstantly(TestBattle.Hero(battle.Server), robot);
        }
    }

    /// <summary>Heroes move in fixed steps, but are drawn evenly, and most pick things up while they run.</summary>
    [Fact]
    public void PickupsFlyEvenlyToARunningHero()
    {
        using var battle = new TestBattle(content: UnitContent.All);
        var hero = TestBattle.Hero(battle.Server);
        var robot = battle.Spawn("hauler", new(0, 0, 9));
        battle.Server.Run(() =>
        {
            hero.Transform.Position = new(0, 0, 2);
            battle.Services.Resolve<IDamageService>().KillInstantly(hero, robot);
        });
        battle.Run(1);
        var capsule = battle.Server.World.Scenes.All<EnergyCapsule>()[0].Transform;
        // The place where the capsule rests. The first difference from it tells that the flight
        // has begun, so the samples below contain no tick of lying still.
        var lies = capsule.Position;
        battle.Server.Run(() => (hero.UnitNetworkInput.YRotation, hero.UnitNetworkInput.Move) = (0, Vector2.UnitY));
        battle.RunUntil(() => capsule.Position != lies);
        var way = new List<Vector3>();
        for (var tick = 0; tick < 15; tick++)
        {
            battle.Net.Tick();
            // Measured against the hero's view rather than the unit's own Transform, since the
            // view is what is drawn evenly between the fixed steps.
            way.Add(capsule.Position - hero.View!.Transform.Position);
        }

        // 15 positions give 14 steps, each the movement relative to the hero within one tick.
        var steps = way.Zip(way.Skip(1), (from, to) => to - from).ToArray();
        // Neighbouring steps may differ by 0.03 at most. A capsule that moved 0.1 in one tick and
        // 0.2 in the next would differ by 0.1 and fail, though it gets closer all the time.
        Assert.All(steps.Zip(steps.Skip(1)), pair => Assert.InRange(Vector3.Distance(pair.First, pair.Second), 0, 0.03f));
    }

    /// <summary>
    /// Each machine counts the seconds of its lifetime a little differently, and the hero comes shortly before the end: it is still
    /// seen, and flies all the way.
    /// </summary>
    [Fact]
    public void ACapsuleCanBeCollectedUntilItsEnd()
    {
        using var battle = new TestBattle(content: IdleMission.Content);
        var client = battle.Join();
        var hero = On(battle, client);
        var robot = battle.Spawn("hauler", new(0, 0, 9));
        // The robot is named as its own killer, so the hero has no part in it and needn't be near.
        battle.Server.Run(() => battle.Services.Resolve<IDamageService>().KillInstantly(robot, robot));
        // Steps only the server's side, which puts its count of the capsule's lifetime ahead of
        // the client's.
        battle.Net.StepAlone(battle.Server.Peer, 240);
        battle.Run(15.4);
        var arrived = 0;
        // Assert.Single returns the object it finds, so this loop also proves that the capsule
        // still exists on both sides after the long wait. One arrival on each gives the 2 expected
        // at the end.
        foreach (var game in new[] { battle.Server, client })
            Assert.Single(game.World.Scenes.All<EnergyCapsule>()).Collected += _ => arrived++;
        battle.Server.Run(() => hero.UnitMovement.ResetMovement(battle.Server.World.Scenes.All<EnergyCapsule>()[0].Transform.Position, Vector3.Zero));
        battle.Run(1);
        Assert.Equal(2, arrived);
    }

    /// <summary>The last robot of a wave drops loot that is collected at once.</summary>
    [Fact]
    public void CollectingIsShownOnceForEachPieceOfLoot()
    {
        using var battle = new TestBattle(dedicated: true, UnitContent.All);
        var client = battle.Join();
        var robot = battle.Spawn("hauler", new(0, 0, 9));
        battle.Server.Run(() =>
        {
            // The kill and the end of the wave happen in the same call, so no frame passes in
            // which the loot simply lies there.
            battle.Services.Resolve<IDamageService>().KillInstantly(robot, robot);
            battle.Services.Resolve<SurvivalModeState>().Wave.SetDestroyed();
        });
        battle.Run(0.2);
        var hero = TestBattle.Hero(client);
        var own = Loots(client).Count(loot => loot.P2PObject.TargetId == hero.NetId);
        // The pair includes own > 0 so that the test can't pass with no loot and no effects, where
        // 0 would equal 0.
        Assert.Equal((true, own), (own > 0, client.World.Scenes.All<UnitViewVFX>().Count));
    }

    /// <summary>A fallen hero collects nothing. Once revived, the hero gets everything within reach without moving.</summary>
    [Fact]
    public void WhoGetsUpHasWhatLiesAroundHim()
    {
        using var battle = new TestBattle(dedicated: true, UnitContent.All);
        var hero = On(battle, battle.Join());
        // The second player keeps one hero standing while the first is down.
        battle.Join();
        // A seal that blocks energy ends while the hero is down.
        var seal = battle.Server.World.Content.LoadNow<UnitEffectConfig>("configs/effects/under-seal");
        battle.Server.Run(() =>
        {
            hero.ServerAddUnitEffect(battle.Services.Resolve<UnitEffectStateFactory>().Create(seal, hero.Identity));
            hero.UnitNetworkState.Health = 0;
        });
        battle.Run(5);
        // Spawned right on the fallen hero, so that what it drops is within reach without a step.
        var robot = battle.Spawn("hauler", hero.Transform.Position);
        battle.Server.Run(() => battle.Services.Resolve<IDamageService>().KillInstantly(robot, robot));
        battle.Run(1.5);
        // The counterpart to the checks below: after 1.5 s beside the fallen hero the loot is
        // still there, so it is the revival that makes the difference.
        Assert.Contains(Loots(battle.Server).Values, IsHis);
        battle.Server.Run(battle.Services.Resolve<IReanimationService>().SelfReanimateAllPlayers);
        battle.Run(4);
        Assert.DoesNotContain(Loots(battle.Server).Values, IsHis);
        Assert.Empty(battle.Server.World.Scenes.All<EnergyCapsule>());

        bool IsHis(Loot loot) => loot.P2PObject.TargetId == hero.NetId;
    }

    /// <summary>The end of a wave defeats all robots, also those that have fallen already.</summary>
    [Fact]
    public void NobodyDiesTwice()
    {
        using var battle = new TestBattle(dedicated: true);
        battle.Join();
        battle.Spawn("hauler", new(0, 0, 9));
        var killing = battle.Services.Resolve<ServerKillService>();
        battle.Server.Run(killing.KillEnemies);
        // The number of pieces is copied before the second call, but the streak is kept as an
        // object and read after it.
        var (loots, streak) = (Loots(battle.Server).Count, battle.Services.Resolve<KillStreakState>());
        // No time passes between the calls, so the second one comes while the robot defeated by
        // the first has had no frame to disappear in.
        battle.Server.Run(killing.KillEnemies);
        Assert.True(loots > 0);
        // One robot counts once: the number of pieces is unchanged and the streak is 1, not 2.
        Assert.Equal((loots, 1), (Loots(battle.Server).Count, streak.StreakCount));
    }

    /// <summary>A server of another version may send loot that this game doesn't have.</summary>
    [Fact]
    public void LootThatNobodyKnowsIsNotGranted()
    {
        using var battle = new TestBattle(dedicated: true, UnitContent.All);
        var client = battle.Join();
        var hero = On(battle, client);
        var robot = battle.Spawn("hauler", new(0, 0, 9));
        battle.Server.Run(() => battle.Services.Resolve<IDamageService>().KillInstantly(hero, robot));
        battle.Run(0.5);
        // Has to be announced before the loot is changed, since the client reports the unknown id
        // during the run that follows.
        client.ExpectError("sesame");
        battle.Server.Run(() =>
        {
            // Works on a copy, so that changes to the collection during the loop can't disturb the
            // enumeration.
            foreach (var loot in Loots(battle.Server).ToArray())
            {
                // The unknown content is put in before a collector is named, so that it is this
                // that gets collected. Setting CollectorNetId takes the place of the hero walking
                // there.
                loot.State.Data = new LootItemData("sesame", EntityKind.Currency, 5, EntityRarity.Common);
                loot.State.CollectorNetId = hero.NetId;
            }
        });
        battle.Run(3);
        Assert.Equal(0, client.World.Container.Resolve<CurrencyStorage>().Get("sesame"));
        Assert.Empty(((BattleState)client.State!).BattleContainer.Resolve<LootItemCollection>().Items);
    }

    /// <summary>
    /// Builds the view of each piece of equipment in the configuration and checks that no vertex is
    /// below height 0, so new equipment is covered without a change here.
    /// </summary>
    [Fact]
    public void EquipmentLiesOnTheGroundAndNotInIt()
    {
        using var battle = new TestBattle();
        // Kept as an array because the ids are paired with their views by position later on.
        string[] ids = [.. battle.Server.World.Container.Resolve<EquipmentService>().Configs.Keys];
        Task<SceneObject?>[] views = [];
        battle.Server.Run(() => views = [.. ids.Select(id => battle.Services.Resolve<LootViewFactory>().CreateAsync(new(id, EntityKind.Equipment, 1, EntityRarity.Rare)))]);
        // Loading needs frames to go on, so the battle runs until the tasks have completed, and
        // only then is Result read.
        battle.RunUntil(() => views.All(view => view.IsCompleted));
        // The id is passed as the message, so a failure names the piece that sinks into the
        // ground.
        Assert.All(ids.Zip(views), loot => Assert.True(LowestPoint(loot.Second.Result!) >= 0, loot.First));

        // Takes each vertex to world space first, as a mesh may be turned or scaled within its
        // view. Min throws for a view without any vertices, so an empty view fails as well.
        static float LowestPoint(SceneObject view) =>
            view.GetAllBelow<MeshRenderer>().SelectMany(mesh => mesh.SharedMesh!.Vertices.Select(vertex => mesh.Transform.PointToWorld(vertex).Y)).Min();
    }

    /// <summary>The fortieth robot of a streak drops a core, whose effect goes to the hero who touches it first.</summary>
    [Fact]
    public void StreakDropsACore()
    {
        using var battle = new TestBattle(dedicated: true, UnitContent.All);
        var client = battle.Join();
        var hero = On(battle, client);
        // Away from the place where the robots fall, so the core isn't touched before the client
        // has been seen to have it.
        battle.Server.Run(() => hero.Transform.Position = new(-12, 0, -3));
        for (var i = 0; i < 40; i++)
        {
            var robot = battle.Spawn("dummy", new(0, 0, 9));
            battle.Server.Run(() =>
            {
                battle.Services.Resolve<IDamageService>().KillInstantly(hero, robot);
                // Removed in the same call, so the next robot is spawned at this place with the
                // last one gone.
                battle.Services.Resolve<IBotSpawnFacade>().DestroyBot(robot);
            });
        }

        battle.Run(1);
        var bonus = Assert.Single(((BattleState)client.State!).BattleContainer.Resolve<IReadOnlyObjectCollection<uint, ISharedStreakBonus>>());
        Assert.Single(client.World.Scenes.All<StreakBonusClientModule>());
        // The bonus is the client's object, and its position is used to place the hero on the
        // server. The status checked below is therefore what the client was told.
        battle.Server.Run(() => hero.Transform.Position = bonus.SceneObject!.Transform.Position);
        battle.Run(0.5);
        Assert.Equal(StreakBonusStatus.Collected, bonus.State.Status);
        Assert.NotEmpty(hero.UnitNetworkEffects.States);
        battle.Run(6);
        Assert.Empty(client.World.Scenes.All<StreakBonusClientModule>());
        // Once the core has been used up, the streak starts again from zero.
        Assert.Equal(0, battle.Services.Resolve<KillStreakState>().StreakCount);
    }

    /// <summary>
    /// A core is collected and expires within one call on the server, and the client must still
    /// hear that it was collected.
    /// </summary>
    [Fact]
    public void EverybodySeesThatACoreIsTakenInItsLastMoment()
    {
        using var battle = new TestBattle(dedicated: true, UnitContent.All);
        var client = battle.Join();
        var robot = battle.Spawn("dummy", new(0, 0, 9));
        // Created directly through the mediator, which saves the forty kills.
        battle.Server.Run(() => battle.Services.Resolve<StreakBonusMediator>().CreateBonus(
            battle.Server.World.Content.LoadNow<StreakBonusConfig>("configs/streak/second-pot"), robot.Identity));
        battle.Run(1);
        var isTaken = false;
        // The |= keeps the answer once Collected has been heard, whatever status follows.
        client.World.Scenes.Single<StreakBonusState>().StatusChanged += state => isTaken |= state.Status == StreakBonusStatus.Collected;
        battle.Server.Run(() =>
        {
            var bonus = battle.Server.World.Scenes.Single<StreakBonusState>();
            bonus.SetCollected(On(battle, client).NetId);
            // No tick lies between the two calls, so a client that was told only the latest status
            // could miss the first.
            bonus.SetExpired();
        });
        battle.Run(0.2);
        Assert.True(isTaken);
    }

    /// <summary>Players who join later are told which one it is, too.</summary>
    [Fact]
    public void ACapsuleMayLieInAPlaceFromTheBeginning()
    {
        // Replaces the yard with one that holds a single spawn point, set to spawn at the start.
        // The energy of 7 and the place (4, 0, 4) are the values the client is asked for below.
        var content = GameContent.OpenAtOnce(new ContentTexts
        {
            ["battle/props/yard.json"] = """
                {
                  "children": [{
                    "name": "Capsule", "position": [4, 0, 4],
                    "components": [
                      { "type": "NetObject" }, { "type": "EnergyCapsuleSpawnPointState" },
                      { "type": "EnergyCapsuleSpawnPoint", "autoSpawnOnStart": true, "config": { "energy": 7, "dropChance": 100 } }
                    ]
                  }]
                }
                """,
        });
        using var battle = new TestBattle(dedicated: true, content);
        var client = battle.Join();
        battle.Run(0.5);
        var state = client.World.Scenes.Single<EnergyCapsuleSpawnPointState>();
        // The spawn point's list on the client must contain the capsule itself, with its energy
        // and position, not just a count.
        Assert.True(Assert.Single(state.SpawnedCapsules) is { State.Energy: 7 } capsule && capsule.Transform.Position.Near(new(4, 0, 4)));
        battle.Server.Run(() => On(battle, client).Transform.Position = new(4, 0, 4));
        battle.RunUntil(() => !state.SpawnedCapsules.Any());
    }

    /// <summary>
    /// A hero taken from a client belongs to that client's world. Changes have to be made to the
    /// server's unit, which this looks up.
    /// </summary>
    private static UnitNetwork On(TestBattle battle, TestGame game) => TestBattle.On(battle.Server, TestBattle.Hero(game))!;

    /// <summary>
    /// Works only while the game is in a battle, because the container belongs to the BattleState;
    /// in the menu the cast fails.
    /// </summary>
    private static IReadOnlyObjectCollection<uint, Loot> Loots(TestGame game) =>
        ((BattleState)game.State!).BattleContainer.Resolve<IReadOnlyObjectCollection<uint, Loot>>();
}
