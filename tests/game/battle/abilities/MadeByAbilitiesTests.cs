/*
 * Checks what abilities leave in the world, on the server and on clients, from creation until
 * removal. A test spawns units at chosen distances, creates an object either by casting through
 * the server's ability roster or by sending its config or template directly, lets the battle run
 * and then compares health, effects and scene objects on each side. The helpers at the end read
 * objects from the container of the running battle, so they need a game that is in a battle.
 * Waiting times and distances fit the ability configs and have to change with them.
 */
namespace Vortane.Tests;

/// <summary>The objects that heroes' abilities create, from the cast on.</summary>
public sealed class MadeByAbilitiesTests
{
    /// <summary>The first four robots in a row burn, the fifth doesn't, and no object is left over on any side.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void LooseCableJumpsFromRobotToRobot(bool dedicated)
    {
        using var battle = new TestBattle(dedicated, UnitContent.All);
        var client = battle.Join();
        var fenna = battle.Spawn("fenna", new(0, 0, -4), BattleUnitType.Player);
        // The row zigzags: x alternates between 0 and 1 while z grows by 2.5, so neighbours are
        // about 2.7 apart and the cable has to turn at each jump.
        var robots = Enumerable.Range(0, 5).Select(i => battle.Spawn("dummy", new(i % 2, 0, i * 2.5f))).ToArray();
        Cast(battle, fenna, 0);
        // The client must have had the cable once; otherwise the check below that it is gone would
        // pass without one.
        battle.RunUntil(() => On<IChainLightning>(client).Count == 1);
        battle.Run(1.3);
        // Dummies start with 1000 health, so anything below that means the cable has struck.
        Assert.Equal([true, true, true, true, false], robots.Select(robot => robot.UnitNetworkState.Health < 1000));
        Assert.All([client, battle.Server], game => Assert.Empty(On<IChainLightning>(game)));
        // All who watch see where it has ended.
        Assert.All(dedicated ? [client] : new[] { client, battle.Server }, game => Assert.Single(game.World.Scenes.All<ParticleSystem>(), particles => particles.SceneObject.Name == "Strike"));
    }

    /// <summary>The robots stand so close together that it touches several at once.</summary>
    [Fact]
    public void LooseCableMissesNobodyInACrowd()
    {
        using var battle = new TestBattle(dedicated: true, UnitContent.All);
        var fenna = battle.Spawn("fenna", new(0, 0, -4), BattleUnitType.Player);
        // The places are between 0.5 and 0.95 apart, and the robot nearest to the hero is the last
        // in the list, so neither distance nor order of creation separates them clearly.
        var robots = new Vector3[] { new(0, 0, 0.5f), new(0.8f, 0, 0.3f), new(-0.1f, 0, 0) }.Select(place => battle.Spawn("dummy", place)).ToArray();
        Cast(battle, fenna, 0);
        battle.Run(1.5);
        Assert.All(robots, robot => Assert.NotEqual(1000, robot.UnitNetworkState.Health));
    }

    /// <summary>A lost packet delays the message that names the second robot until the cable is at the first one.</summary>
    [Fact]
    public void LooseCableFliesOnWhenItsNextTargetIsKnownLate()
    {
        using var battle = new TestBattle(dedicated: true, UnitContent.All);
        var client = battle.Join();
        var fenna = battle.Spawn("fenna", new(0, 0, -4), BattleUnitType.Player);
        foreach (var z in new[] { 0, 3, 6, 9 })
            battle.Spawn("dummy", new(0, 0, z));
        Cast(battle, fenna, 0);
        battle.RunUntil(() => On<IChainLightning>(client).Count == 1);
        // The delay is raised only after the cable has appeared on the client, so its creation
        // arrives in time and just the later messages, such as the next target, come 0.15 seconds
        // late.
        battle.Net.Wire.Delay = 0.15;
        battle.Run(0.5);
        var cable = Assert.Single(On<IChainLightning>(client)).SceneObject!;
        // The first robot stands at z 0, so a position beyond 1 shows that the cable has gone on
        // instead of waiting there or being switched off.
        Assert.True(cable is { ActiveInScene: true, Transform.Position.Z: > 1 }, $"{cable.ActiveInScene}, {cable.Transform.Position}");
        battle.Run(0.5);
        Assert.Empty(On<IChainLightning>(client));
    }

    /// <summary>Its flight time and its range end at the same moment.</summary>
    [Fact]
    public void LooseCableStrikesWhereNobodyStandsToo()
    {
        using var battle = new TestBattle(content: UnitContent.All);
        TestGame[] games = [battle.Server, battle.Join()];
        var fenna = battle.Spawn("fenna", new(0, 0, -4), BattleUnitType.Player);
        for (var i = 0; i < 3; i++)
        {
            // Sent directly instead of cast, and with no robot in the battle, so the cable has no
            // target from start to end.
            battle.Server.Run(() => battle.Services.Resolve<ObjectCommandSender<ChainLightningConfig>>().SendInstantiateForUnit(
                battle.Services.Resolve<IConfigCollection<ChainLightningConfig>>()["loose-cable"], fenna.Identity, fenna.Position));
            battle.Run(1.4);
            Assert.All(games, game => Assert.Single(game.World.Scenes.All<ParticleSystem>(), particles => particles.SceneObject.Name == "Strike"));
            // A round takes 3.1 seconds in all. The strike has to be gone by then, because the
            // next round expects exactly one again and would find two.
            battle.Run(1.7);
        }
    }

    /// <summary>Each parcel has its own target, as long as there are enough.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ExpressDeliveryFindsEverybody(bool dedicated)
    {
        using var battle = new TestBattle(dedicated, UnitContent.All);
        var client = battle.Join();
        var fenna = battle.Spawn("fenna", new(0, 0, 0), BattleUnitType.Player);
        // The robots stand at x -5, 0 and 5, far enough apart to tell which of them a parcel has
        // hit.
        var robots = Enumerable.Range(0, 3).Select(i => battle.Spawn("dummy", new(i * 5 - 5, 0, 2))).ToArray();
        battle.Server.Run(() => battle.Services.Resolve<ObjectCommandSender<RocketStrikeConfig>>().SendInstantiateForUnit(
            battle.Services.Resolve<IConfigCollection<RocketStrikeConfig>>()["express-delivery"], fenna.Identity, default));
        // Checked before the battle runs on: the server has all eight parcels as soon as the
        // command is handled, while the client has to wait for them.
        Assert.Equal(8, On<IRocketStrikeProjectile>(battle.Server).Count);
        battle.RunUntil(() => On<IRocketStrikeProjectile>(client).Count == 8);
        battle.Run(0.5);
        // Joins while the parcels are in the air, so its copies have to start in the middle of the
        // flight and still match the server.
        var newcomer = battle.Join();
        battle.Run(1.5);
        // Eight parcels come down on three robots, yet each robot loses the harm of exactly one;
        // the five to spare must not hit a robot a second time.
        Assert.All(robots, robot => Assert.Equal(1000 - UnitContent.HarmOf("parcel-delivered"), robot.UnitNetworkState.Health));
        // Copies are paired by network id, since the order of a collection may differ between
        // games.
        Assert.All([client, newcomer], game => Assert.All(On<IRocketStrikeProjectile>(battle.Server).Values, parcel =>
            Assert.InRange(Vector3.Distance(On<IRocketStrikeProjectile>(game)[parcel.Identity!.NetId].SceneObject!.Transform.Position, parcel.SceneObject!.Transform.Position), 0, 0.1f)));
        // This client joins after the robots have been hit. It still gets parcel objects, but must
        // not show a parcel that has already been delivered.
        var late = battle.Join().World.Scenes.All<RocketStrikeProjectileView>().Where(view => view.SceneObject.ActiveInScene).ToArray();
        Assert.NotEmpty(late);
        Assert.All(late, view => Assert.False(view.Model.Active));
        battle.Run(3);
        Assert.All([client, battle.Server], game => Assert.Empty(On<IRocketStrikeProjectile>(game)));
    }

    /// <summary>So many at once that the pools have to create more, then the same copies again; the parcels lose their targets.</summary>
    [Fact]
    public void WhatLivesForATimeEnds()
    {
        using var battle = new TestBattle(content: UnitContent.All);
        TestGame[] games = [battle.Server, battle.Join()];
        var hero = battle.Spawn("fenna", new(0, 0, 0), BattleUnitType.Player);
        for (var round = 0; round < 2; round++)
        {
            var robot = battle.Spawn("dummy", new(4, 0, 6));
            // Three sets at intervals of 0.4 seconds are alive together. With eight parcels to a
            // strike that makes 24 parcels in a round, and the second round asks the pools for as
            // many again.
            for (var i = 0; i < 3; i++)
            {
                Make<RocketStrikeConfig>("express-delivery");
                Make<ChainLightningConfig>("loose-cable");
                Make<UnitEffectsAreaConfig>("tea-break");
                Make<MineConfig>("wet-floor");
                battle.Run(0.4);
            }

            Assert.Equal(3, On<IRocketStrike>(games[1]).Count);
            // Takes away the only robot while strikes are still running, so that parcels have to
            // end without a target.
            battle.Server.Run(() => battle.Server.World.Network.Server.Destroy(robot.Identity));
            // Must be longer than the longest lifetime among the four kinds of objects; a config
            // that lasts more than 62 seconds would fail here.
            battle.Run(62);
            Assert.All(games, game => Assert.Equal([0, 0, 0, 0, 0], [
                On<IRocketStrike>(game).Count, On<IRocketStrikeProjectile>(game).Count, On<IChainLightning>(game).Count, On<IUnitEffectsArea>(game).Count,
                On<IMine>(game).Count]));
        }

        void Make<T>(string id) where T : class, IConfig => battle.Server.Run(() => battle.Services.Resolve<ObjectCommandSender<T>>()
            .SendInstantiateForUnit(battle.Services.Resolve<IConfigCollection<T>>()[id], hero.Identity, hero.Position));
    }

    /// <summary>It stops shots of the other side, but not of its own; it moves with its hero, and ends when the hero falls.</summary>
    [Fact]
    public void RollerDoorKeepsOneSideOut()
    {
        using var battle = new TestBattle(dedicated: true, UnitContent.All);
        var client = battle.Join();
        var boje = battle.Spawn("boje", new(0, 0, 0), BattleUnitType.Player);
        var (robot, friend) = (battle.Spawn("dummy", new(0, 0, 9)), battle.Spawn("dummy", new(9, 0, 0), BattleUnitType.Player));
        Cast(battle, boje, 0);
        battle.RunUntil(() => Shields(client).Any());
        Assert.All([battle.Server, client], game =>
        {
            // Process shortens the step to where the shot is stopped. From z 6 towards the hero at
            // 0, a step of 4.4 to 4.7 ends between z 1.6 and 1.3, in front of him.
            var step = 8f;
            Process(game, robot, new(0, 1, 6), -Vector3.UnitZ, ref step);
            Assert.InRange(step, 4.4f, 4.7f);
            // The first shot has changed the variable, so it is set back to the full distance. The
            // friend's shot keeps all 8 and ends at x -2, beyond the hero.
            step = 8;
            Process(game, friend, new(6, 1, 0), -Vector3.UnitX, ref step);
            Assert.Equal(8, step);
        });

        battle.Server.Run(() => boje.Transform.Position = new(3, 0, 0));
        battle.Run(0.2);
        // Compared exactly, because the shield has to take over the place of its hero rather than
        // drift after him.
        Assert.Equal(3, Shields(battle.Server).Single().Transform.Position.X);
        // The second argument is the unit that dies, here the hero who holds the shield.
        battle.Server.Run(() => battle.Services.Resolve<IDamageService>().KillInstantly(robot, boje));
        battle.Run(0.2);
        Assert.Empty(Shields(client));
    }

    /// <summary>Two heroes near each other are stronger; when they separate, neither is.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void BuddyLineCountsWhoIsTied(bool dedicated)
    {
        using var battle = new TestBattle(dedicated, UnitContent.All);
        var client = battle.Join();
        var imke = battle.Spawn("imke", new(12, 0, 12), BattleUnitType.Player);
        var friend = battle.Spawn("dummy", new(15, 0, 12), BattleUnitType.Player);
        var late = battle.Spawn("dummy", new(-12, 0, 12), BattleUnitType.Player);
        // This robot is as near to the caster as the friend, at a distance of 3. The single link
        // expected below shows that robots are not tied in.
        battle.Spawn("dummy", new(12, 0, 9));
        battle.RunUntil(() => TestBattle.On(client, late) is { UnitNetworkState.IsInitialized: true });
        var starts = 0;
        // Listens on the server's unit and on the client's copy, so one cast has to give two
        // starts, one for each side.
        foreach (var side in new[] { imke, TestBattle.On(client, imke)! })
            side.LinkSpawnerView.Started.Add((_, _) => starts++);
        Cast(battle, imke, 1);
        battle.Run(0.5);
        Assert.Equal(2, starts);
        Assert.All([imke, friend], unit => Assert.Equal("buddies-two", Assert.Single(unit.UnitNetworkEffects.States).Config!.Id));
        Assert.Equal(2, TestBattle.On(client, imke)!.LinkSpawnerView.LinkRank);
        var newcomer = battle.Join();
        battle.Run(0.1);
        Assert.True(TestBattle.On(newcomer, imke)!.LinkSpawnerView.IsActive);
        Assert.All([client, newcomer], game => Assert.Single(game.World.Scenes.All<LinkView>()));
        // Still two: a game that joins later receives the running link as a state, and the others
        // must not see it start again.
        Assert.Equal(2, starts);
        battle.Server.Run(() => friend.Transform.Position = new(-12, 0, -12));
        battle.Run(0.5);
        // Both lose the effect, also the caster who has not moved, because the bonus needs two who
        // are tied.
        Assert.All([imke, friend], unit => Assert.Empty(unit.UnitNetworkEffects.States));
        Assert.All([client, newcomer], game => Assert.Empty(game.World.Scenes.All<LinkView>()));

        // The link that the first hero has left is reused for the next one, without anything of the first.
        battle.Server.Run(() => late.Transform.Position = new(15, 0, 12));
        battle.Run(0.5);
        Assert.All([imke, late], unit => Assert.Equal("buddies-two", Assert.Single(unit.UnitNetworkEffects.States).Config!.Id));
        // The rank counts the heroes tied together, so the newly linked one shows 2 while the copy
        // of the one who went away must be back at 0.
        Assert.Equal([2, 0], new[] { late, friend }.Select(unit => TestBattle.On(client, unit)!.LinkSpawnerView.LinkRank));
        Assert.Single(client.World.Scenes.All<LinkView>());
    }

    /// <summary>When the first of two effects ends, links that the other one adds later don't say that nobody is linked.</summary>
    [Fact]
    public void SecondBuddyLineNeverCountsNobody()
    {
        using var battle = new TestBattle(content: UnitContent.All);
        var client = battle.Join();
        var (first, second) = (battle.Spawn("imke", new(12, 0, 12), BattleUnitType.Player), battle.Spawn("imke", new(15, 0, 12), BattleUnitType.Player));
        var friend = battle.Spawn("dummy", new(-12, 0, 12), BattleUnitType.Player);
        battle.Run(0.5);
        Cast(battle, first, 1);
        battle.Run(4);
        // The second cast comes 4 seconds after the first. At the next check, 5 seconds later, the
        // first effect has run out while the second one still holds.
        Cast(battle, second, 1);
        battle.Run(5);
        // Moves the friend to within 2 of the second caster, so the link is added by the effect
        // that remains.
        battle.Server.Run(() => friend.Transform.Position = new(17, 0, 12));
        battle.Run(0.5);
        Assert.All([client, battle.Server], game => Assert.Equal("", Assert.Single(game.World.Scenes.All<LinkView>()).ModifierText.Content));
    }

    /// <summary>The next unit that gets the copy of a hero who leaves, perhaps a robot, is not linked to the others.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void BuddyLineGoesWithItsHeroes(bool friendLeaves)
    {
        using var battle = new TestBattle(content: UnitContent.All);
        var client = battle.Join();
        var imke = battle.Spawn("imke", new(12, 0, 12), BattleUnitType.Player);
        var friend = battle.Spawn("dummy", new(15, 0, 12), BattleUnitType.Player);
        battle.Run(0.5);
        Cast(battle, imke, 1);
        battle.Run(0.5);
        var leaving = friendLeaves ? friend : imke;
        // Kept from before the hero leaves, to compare it with the copy that the next unit gets.
        var copy = TestBattle.On(client, leaving);
        Assert.Single(client.World.Scenes.All<LinkView>());
        battle.Server.Run(() => battle.Server.World.Network.Server.Destroy(leaving.Identity));
        battle.Run(0.2);
        // Stands where the caster stood, 3 from the friend, so that a link left on the reused copy
        // would have somebody to tie to.
        var robot = battle.Spawn("dummy", new(12, 0, 12));
        battle.Run(0.5);
        // A precondition for the rest: if the pool handed out another copy, the checks below would
        // prove nothing about reuse.
        Assert.Equal(copy, TestBattle.On(client, robot));
        Assert.All([client, battle.Server], game => Assert.Empty(game.World.Scenes.All<LinkView>()));
        Assert.False(copy!.LinkSpawnerView.IsActive);
    }

    /// <summary>Clients show the hero with the same object as before.</summary>
    [Fact]
    public void WhoComesBackIsLinkedAgain()
    {
        using var battle = new TestBattle(content: UnitContent.All);
        var client = battle.Join();
        var imke = battle.Spawn("imke", new(12, 0, 12), BattleUnitType.Player);
        var friend = battle.Spawn("dummy", new(15, 0, 12), BattleUnitType.Player);
        battle.Run(0.5);
        Cast(battle, imke, 1);
        battle.Run(0.5);
        battle.Server.Run(() => battle.Server.World.Network.Server.Destroy(friend.Identity));
        battle.Run(0.2);
        // Nothing is cast again; the effect that is still running on the caster has to find the
        // new unit by itself.
        battle.Spawn("dummy", new(15, 0, 12), BattleUnitType.Player);
        battle.Run(0.5);
        Assert.Single(client.World.Scenes.All<LinkView>());
    }

    /// <summary>Three rings hurt all robots that they reach, and each robot that is hit sends a small ring to its neighbours.</summary>
    [Fact]
    public void FoghornIsPassedOn()
    {
        using var battle = new TestBattle(dedicated: true, UnitContent.All);
        var boje = battle.Spawn("boje", new(0, 0, 0), BattleUnitType.Player);
        var alone = battle.Spawn("dummy", new(0, 0, 5));
        battle.Server.Run(() => ((IServerImpactModelRoster)boje.ImpactRoster!).Ultimate.Execute());
        battle.Run(3);
        // The robot has no neighbours, so it loses exactly three rings. The small rings that it
        // sends out itself must not hurt it. Damage is read from the config, so new balance values
        // don't break the test.
        Assert.Equal(1000 - 3 * UnitContent.All.LoadNow<WaveSpawnerConfig>("configs/rings/foghorn").Wave.Damage, alone.UnitNetworkState.Health);
    }

    /// <summary>A boss sends its own ring while two foghorns reach it. It hurts the heroes, and passes on both.</summary>
    [Fact]
    public void RingsOfOneUnitDoNotStopEachOther()
    {
        using var battle = new TestBattle(dedicated: true, UnitContent.All);
        var bojes = new[] { -1, 1 }.Select(x => battle.Spawn("boje", new(x, 0, 0), BattleUnitType.Player)).ToArray();
        // The boss is about 7.6 from each hero, and the other robot stands 2.5 behind him, where
        // the rings that he passes on reach it.
        var boss = battle.Spawn("dummy", new(0, 0, 7.5f));
        var behind = battle.Spawn("dummy", new(0, 0, 10));
        battle.Run(0.1);
        var health = bojes[0].UnitNetworkState.Health;
        // The boss goes first, so his own ring is already spreading when the two foghorns arrive.
        Ring("temper", boss);
        Array.ForEach(bojes, boje => Ring("foghorn", boje));
        battle.Run(0.6);
        Assert.All(bojes, boje => Assert.True(boje.UnitNetworkState.Health < health));
        // Exactly two echoes, one for each foghorn. One would mean that a ring had replaced
        // another on the boss; a higher loss would mean that something else had hit as well.
        Assert.Equal(1000 - 2 * UnitContent.All.LoadNow<WaveSpawnerConfig>("configs/rings/echo").Wave.Damage, behind.UnitNetworkState.Health);

        // Sends the ring without a cast, so no cast time shifts the moments at which the three
        // rings start.
        void Ring(string name, UnitNetwork unit) => battle.Server.Run(() => battle.Services.Resolve<ObjectCommandSender<IWaveSpawner>>()
            .SendInstantiateForUnit(UnitContent.All.LoadNow<SceneObject>($"battle/waves/{name}").Get<IWaveSpawner>()!, unit.Identity, default));
    }

    /// <summary>Units and cables move in fixed steps, but are drawn evenly. Whatever is shown with them would tremble otherwise.</summary>
    [Fact]
    public void NothingTremblesBesideAWalkingUnit()
    {
        using var battle = new TestBattle(content: UnitContent.All);
        var (boje, imke) = (battle.Spawn("boje", new(-3, 0, 0), BattleUnitType.Player), battle.Spawn("imke", new(-3, 0, 2), BattleUnitType.Player));
        var fenna = battle.Spawn("fenna", new(0, 0, -4), BattleUnitType.Player);
        var sweeper = battle.Spawn("sweeper", new(-3, 0, -9));
        battle.Server.Run(() => boje.UnitNetworkInput.Move = imke.UnitNetworkInput.Move = sweeper.UnitNetworkInput.Move = Vector2.UnitX);
        Cast(battle, boje, 0);
        Cast(battle, imke, 1);
        battle.Run(0.5);
        // Cast half a second after the others, so that the cable is still in flight during the
        // measured ticks.
        Cast(battle, fenna, 0);
        battle.Run(0.1);
        var scenes = battle.Server.World.Scenes;
        // Functions rather than positions, since each place has to be read again after every tick.
        Func<Vector3>[] drawn =
        [
            () => scenes.FindByName("Shutters")!.Transform.Position, () => scenes.First<LinkView>()!.Renderer.Points[0],
            () => scenes.FindByName("Cable")!.Transform.Position, () => scenes.FindByName("Cloud")!.Transform.Position,
            () => boje.GetBelow<WaveSpawnerView>()!.Wave.Transform.Position,
        ];
        var before = drawn.Select(place => place()).ToArray();
        var ways = drawn.Select(_ => new List<float>()).ToArray();
        for (var tick = 0; tick < 12; tick++)
        {
            battle.Net.Tick();
            for (var i = 0; i < drawn.Length; i++)
            {
                ways[i].Add(Vector3.Distance(before[i], drawn[i]()));
                before[i] = drawn[i]();
            }
        }

        // Each way must be 0.8 to 1.25 times the one before, and at least 0.01. After 0.1, the
        // next has to lie between 0.08 and 0.125. Drawing only the fixed steps would give ways
        // such as 0, 0.2, 0 and fail.
        Assert.All(ways, way => Assert.All(way.Zip(way.Skip(1)), pair => Assert.InRange(pair.Second, Math.Max(0.01f, pair.First * 0.8f), pair.First * 1.25f)));
    }

    /// <summary>
    /// Executes on the server's roster, past the unit's input, so the ability starts without a
    /// request from a player or the AI.
    /// </summary>
    private static void Cast(TestBattle battle, UnitNetwork unit, int ability) =>
        battle.Server.Run(() => ((IServerImpactModelRoster)unit.ImpactRoster!).Abilities[ability].Execute());

    /// <summary>
    /// Passes one shot through the bullet processors of the given game, with that game's own copy
    /// of the shooter. A lambda can't capture a ref parameter, so the step goes through a local
    /// variable and is written back afterwards.
    /// </summary>
    private static void Process(TestGame game, UnitNetwork shooter, Vector3 from, Vector3 direction, ref float step)
    {
        var there = TestBattle.On(game, shooter)!;
        var left = step;
        game.Run(() => ((BattleState)game.State!).BattleContainer.Resolve<BulletProcessors>()
            .Process(new BulletData { Position = from, Direction = direction, Distance = left }, there, ref left));
        step = left;
    }

    private static IEnumerable<Shield> Shields(TestGame game) => game.World.Scenes.All<Shield>();

    /// <summary>
    /// Objects are looked up by network id, so the same id finds the copies of one object in
    /// different games.
    /// </summary>
    private static IReadOnlyObjectCollection<uint, T> On<T>(TestGame game) =>
        ((BattleState)game.State!).BattleContainer.Resolve<IReadOnlyObjectCollection<uint, T>>();
}
