/*
 * Runs battles in which joined clients follow a server over a simulated wire, and checks that
 * shots, blows and positions on the clients agree with the server's within a bounded lag. The
 * tests with a single unit change its input or state inside `battle.Server.Run`, advance the
 * network and compare the unit with the copy that `TestBattle.On` finds on the client. Event
 * handlers and copies are fetched before the behaviour under test starts, because events raised
 * earlier would not be counted. The crowd test instead lets `Join`, `Crowd` and `Play` set up a
 * busy battle and leaves the comparison to one `Witness` per world.
 */
namespace Vortane.Tests;

/// <summary>There is only one battle, that of the server. Joined players see it slightly later, but not differently.</summary>
public sealed class SameBattleTests
{
    /// <summary>
    /// Counted in ticks. Each number is used twice, for the wire delay in `Join` and for the shift
    /// when positions are compared with the server's, so both uses must keep the same value.
    /// </summary>
    private const int Near = 3, Far = 6;

    /// <summary>Two players with delays of 50 and 100 ms and some packet loss, among robots that use all their abilities.</summary>
    [Theory]
    [InlineData(3)]
    [InlineData(15)]
    public void EverybodySeesWhatHappens(int seed)
    {
        using var battle = new TestBattle(dedicated: true, Crowd());
        var players = new[] { Join(battle, Near), Join(battle, Far) };
        // Loss starts only after both players are in, so joining itself isn't disturbed.
        battle.Net.Wire.Loss = 0.02;
        var (server, near, far) = (new Witness(battle.Server), new Witness(players[0]), new Witness(players[1]));
        var random = new Random(seed);
        // 45 is divided by the length of a tick, so the number of rounds follows the tick rate.
        // With 50 ms for 3 ticks, that is about 2700 rounds.
        for (var tick = 0; tick < 45 / Engine.Tests.TestNet.TickLength; tick++)
        {
            // Every witness looks once after each tick. That keeps their records in step, so that
            // a shift by a number of ticks means the same moment.
            battle.Net.Tick();
            Array.ForEach([server, near, far], witness => witness.Look());
            // Players act on every 30th tick only, and on their own copy of the hero inside their
            // own world. What they do therefore has to cross the wire before the server knows of
            // it.
            foreach (var player in tick % 30 == 0 ? players : [])
                player.Run(() => Play(TestBattle.Hero(player), player == players[0] ? near : far, random));
            // One hero is always revived, so that the battle goes on.
            if (tick % 300 == 0)
                battle.Server.Run(() => server.Units.Where(unit => unit.UnitType == BattleUnitType.Player && unit.IsDestroyedOrDead).ToList().ForEach(battle.Services.Resolve<IReanimationService>().Reanimate));
        }

        // Everything sent arrives, and nothing new happens.
        battle.Net.Wire.Loss = 0;
        // With the clocks at scale 0 the battle stands still while the network goes on for another
        // second, so packets under way can still arrive before the deeds are compared.
        foreach (var peer in battle.Net.Peers)
            peer.World.Clock.Scale = 0;
        battle.Run(1);
        // Without enough deeds the next check would pass on an almost empty battle.
        Assert.True(server.Deeds.Values.Sum() > 200, $"{server.Deeds.Values.Sum()}");
        Assert.Empty(near.DeedsUnlike(server).Concat(far.DeedsUnlike(server)));
        foreach (var (witness, ticks) in new[] { (near, Near), (far, Far) })
        {
            // The positions of each witness are compared with the server's, allowing for that
            // player's own delay. Only the entry nine tenths into the array is checked, index 900
            // of 1000 for example, so what lies behind it isn't bounded.
            var distances = witness.DistancesTo(server, ticks);
            Assert.InRange(distances[distances.Length * 9 / 10], 0, 0.7f);
        }
    }

    /// <summary>The random spread of bullets is seeded with the unit's health, and restarts whenever the unit's state changes.</summary>
    [Theory]
    [InlineData("from the first shot")]
    [InlineData("after a blow that hurt and stunned")]
    [InlineData("hurt as they begin")]
    public void ShotsFlyTheSameWay(string when)
    {
        using var battle = new TestBattle(dedicated: true, UnitContent.All);
        var client = battle.Join();
        battle.Net.Wire.Delay = 0.05;
        var unit = battle.Spawn("soldier", new(0, 0, 4));
        battle.RunUntil(() => TestBattle.On(client, unit)?.View is not null);
        var seen = TestBattle.On(client, unit)!;
        // The directions are copied at every shot, because `LastDirections` holds only those of
        // the latest one.
        var (shot, shown) = (new List<Vector3>(), new List<Vector3>());
        unit.ShootingLogic.OnShoot += () => shot.AddRange(unit.UnitRangeAttackCaster!.LastDirections);
        seen.ShootingLogic.OnShoot += () => shown.AddRange(seen.UnitRangeAttackCaster!.LastDirections);
        // The two later cases both begin with a wounded unit. Health and state change in one run
        // on the server, then health falls again 0.3 s later with no new state set here, so the
        // two losses reach the client at different times.
        if (when != "from the first shot")
        {
            battle.Server.Run(() =>
            {
                unit.UnitNetworkState.Health -= 33;
                unit.UnitNetworkState.BehaviourState = BehaviourState.Stun;
            });
            battle.Run(0.3);
            battle.Server.Run(() => unit.UnitNetworkState.Health -= 33);
            battle.Run(0.3);
        }

        battle.Server.Run(() =>
        {
            // The order matters. The state is set first, then the trigger is pressed, and in the
            // last case health drops only afterwards, still within the same run on the server. The
            // client must not take the later health for the seed.
            unit.UnitNetworkState.BehaviourState = BehaviourState.None;
            unit.UnitNetworkInput.SetAimDirection(Vector3.UnitZ);
            unit.UnitNetworkInput.SetShooting(true);
            if (when == "hurt as they begin")
                unit.UnitNetworkState.Health -= 13;
        });
        // Waiting for the client is enough, since it shows shots after the server makes them. The
        // first five directions must then be equal exactly, without tolerance.
        battle.RunUntil(() => shown.Count >= 5);
        Assert.Equal(shot[..5], shown[..5]);
    }

    /// <summary>
    /// The trigger is pressed and released while the line is interrupted, then pressed again in the middle of that cycle. If all
    /// further shots were shown late, too, they would hit where no bullet is seen.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ShotsAreSeenWhenTheyAreMade(bool dedicated)
    {
        using var battle = new TestBattle(dedicated, UnitContent.All);
        var client = battle.Join();
        battle.Net.Wire.Delay = 0.05;
        var unit = battle.Spawn("marksman", new(0, 0, 4));
        battle.RunUntil(() => TestBattle.On(client, unit)?.View is not null);
        // Both handlers write down the same counter, so the difference between two entries is the
        // lag in ticks.
        var (now, shot, shown) = (0, new List<int>(), new List<int>());
        unit.ShootingLogic.OnShoot += () => shot.Add(now);
        TestBattle.On(client, unit)!.ShootingLogic.OnShoot += () => shown.Add(now);
        // Nothing gets through during the next 30 ticks, which cover both the press and the
        // release. The second press at tick 30 is the first one made on a working line.
        battle.Net.Wire.Loss = 1;
        Shoot(true, ticks: 6);
        Shoot(false, ticks: 24);
        battle.Net.Wire.Loss = 0;
        Shoot(true, ticks: 270);
        Assert.True(shot.Count > 3, $"{shot.Count}");
        // The first shot is left out because its cycle began while the line was down. Each further
        // one needs a shown shot 0 to 9 ticks later: one made at tick 100 must be seen between 100
        // and 109. The wire alone takes about 3 of these.
        foreach (var tick in shot[1..])
            Assert.Contains(shown, seen => seen - tick is >= 0 and <= 9);

        // The input is set once and holds until the next call. `now` rises only after a tick, so
        // whatever happens during that tick is recorded under its own number.
        void Shoot(bool isPressed, int ticks)
        {
            battle.Server.Run(() => unit.UnitNetworkInput.SetShooting(isPressed));
            for (var end = now + ticks; now < end; now++)
                battle.Net.Tick();
        }
    }

    /// <summary>The trigger is released just before the cycle ends on the server. On the client, the next one may have begun.</summary>
    [Fact]
    public void NobodyIsSeenTakingAimWhoDoesNot()
    {
        using var battle = new TestBattle(dedicated: true, UnitContent.All);
        var client = battle.Join();
        var unit = battle.Spawn("marksman", new(0, 0, 4));
        battle.RunUntil(() => TestBattle.On(client, unit)?.View is not null);
        var (server, seen) = (unit.ShootingLogic, TestBattle.On(client, unit)!.ShootingLogic);
        // The same unit is released after 50, 51 and so on up to 69 ticks, which moves the release
        // step by step across the end of a cycle.
        for (var ticks = 50; ticks < 70; ticks++)
        {
            battle.Server.Run(() => unit.UnitNetworkInput.SetShooting(true));
            battle.Net.RunTicks(ticks);
            battle.Server.Run(() => unit.UnitNetworkInput.SetShooting(false));
            // The server's cycle has to run out first; the client then gets 0.1 s to follow before
            // it must be idle, too.
            battle.RunUntil(() => !server.InProcess);
            battle.Run(0.1);
            Assert.False(seen.InProcess, $"{ticks}");
        }
    }

    /// <summary>The trigger is released during that cycle, which still comes to its shot.</summary>
    [Fact]
    public void WhoJoinsDuringACycleSeesItsShot()
    {
        using var battle = new TestBattle(dedicated: true, UnitContent.All);
        var unit = battle.Spawn("marksman", new(0, 0, 4));
        // The trigger is pressed before anybody joins, so the client never gets to see the cycle
        // begin.
        battle.Server.Run(() => unit.UnitNetworkInput.SetShooting(true));
        var client = battle.Join();
        var shots = 0;
        // Counting starts once the client has its copy, and the trigger is released only after
        // that. Two seconds leave room for a second shot, which would make the count wrong.
        TestBattle.On(client, unit)!.ShootingLogic.OnShoot += () => shots++;
        battle.Server.Run(() => unit.UnitNetworkInput.SetShooting(false));
        battle.Run(2);
        Assert.Equal(1, shots);
    }

    /// <summary>
    /// Three blows follow each other at 0.2 s. Before each one the state goes back to `None` in the
    /// same run on the server, so the client has to be told of a new blow even where the state ends
    /// as it was, `MeleeAttack`.
    /// </summary>
    [Fact]
    public void EveryBlowIsSeen()
    {
        using var battle = new TestBattle(dedicated: true, UnitContent.All);
        var client = battle.Join();
        var unit = battle.Spawn("brawler", new(0, 0, 4));
        battle.RunUntil(() => TestBattle.On(client, unit)?.View is not null);
        var blows = 0;
        var seen = TestBattle.On(client, unit)!;
        seen.UnitNetworkState.BehaviourStateChanged += () => blows += seen.CurrentBehaviourState == BehaviourState.MeleeAttack ? 1 : 0;
        for (var i = 0; i < 3; i++)
        {
            battle.Server.Run(() =>
            {
                unit.UnitNetworkState.BehaviourState = BehaviourState.None;
                unit.UnitNetworkInput.ExecuteMeleeAttack();
            });
            battle.Run(0.2);
        }

        Assert.Equal(3, blows);
    }

    /// <summary>The unit is only held on the server; its input still says that it walks.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoIsHeldOnTheServerStandsForEverybodyUntilHeIsFree(bool dedicated)
    {
        using var battle = new TestBattle(dedicated, UnitContent.All);
        var client = battle.Join();
        battle.Net.Wire.Delay = 0.05;
        var unit = battle.Spawn("brawler", new(0, 0, 0));
        battle.RunUntil(() => TestBattle.On(client, unit)?.View is not null);
        var seen = TestBattle.On(client, unit)!;
        BoxCollider wall = null!;
        battle.Server.Run(() =>
        {
            // The unit walks along Z from 0 towards a wall whose centre is at 3 and which is 0.2
            // thick, so its near side is at 2.9. The wall exists in the server's world only; a
            // client that just followed the input would walk through it.
            unit.UnitNetworkInput.Move = Vector2.UnitY;
            wall = new SceneObject(battle.Server.World, "wall").Add<BoxCollider>();
            wall.Size = new(4, 4, 0.2f);
            wall.Transform.Position = new(0, 0, 3);
        });
        // Once the walk is seen, another second lets the unit reach the wall and the client settle
        // before distances are measured.
        battle.RunUntil(() => seen.Position.Z > 1);
        battle.Run(1);
        for (var i = 0; i < 60; i++)
        {
            battle.Net.Tick();
            Assert.InRange(Vector3.Distance(seen.Position, unit.Position), 0, 0.1f);
        }

        // The input was never changed, so the unit must walk on by itself. Beyond 3.5 it has
        // passed the place where the wall stood.
        battle.Server.Run(() => wall.SceneObject.Destroy());
        battle.Run(0.5);
        Assert.True(seen.Position.Z > 3.5f, $"{seen.Position}");
    }

    /// <summary>The server checks now and then whether a unit is stuck, also just before its first step.</summary>
    [Theory]
    [InlineData("after a rest", 37)]
    [InlineData("as it turns round", 0)]
    public void WhoWalksIsNotSeenToStand(string when, int ticksOfRest)
    {
        using var battle = new TestBattle(dedicated: true, UnitContent.All);
        var client = battle.Join();
        var unit = battle.Spawn("brawler", new(0, 0, 0));
        battle.RunUntil(() => TestBattle.On(client, unit)?.View is not null);
        battle.Net.StepAlone(battle.Server.Peer, 239.3);
        var (seen, way) = (TestBattle.On(client, unit)!, Vector2.UnitY);
        // With 37 ticks of rest a round takes 57 ticks, with none it takes 20, so the 30 starts
        // fall at different moments of a check that recurs. Without rest, stopping and turning
        // happen with no tick between them.
        for (var start = 0; start < 30; start++)
        {
            battle.Server.Run(() => unit.UnitNetworkInput.Move = way);
            for (var tick = 0; tick < 20; tick++)
            {
                battle.Net.Tick();
                Assert.True(Vector3.Distance(seen.Position, unit.Position) < 1, $"{when}, start {start}: {unit.Position}, seen at {seen.Position}");
            }

            battle.Server.Run(() => unit.UnitNetworkInput.Move = Vector2.Zero);
            battle.Net.RunTicks(ticksOfRest);
            // Turning round each time keeps the unit near its starting point.
            way = -way;
        }
    }

    /// <summary>As computer-controlled heroes do that can't decide between two ways.</summary>
    [Fact]
    public void WhoStepsToAndFroOnTheSpotStaysThereForEverybody()
    {
        using var battle = new TestBattle(dedicated: true, UnitContent.All);
        var client = battle.Join();
        var unit = battle.Spawn("brawler", new(0, 0, 0));
        battle.RunUntil(() => TestBattle.On(client, unit)?.View is not null);
        var seen = TestBattle.On(client, unit)!;
        // Only the server's unit gets the component, so the client learns of each turn through the
        // network alone.
        battle.Server.Run(() => unit.SceneObject.Add<Undecided>());
        for (var tick = 0; tick < 300; tick++)
        {
            battle.Net.Tick();
            Assert.True(Vector3.Distance(seen.Position, unit.Position) < 1, $"tick {tick}: {unit.Position}, seen at {seen.Position}");
        }
    }

    /// <summary>
    /// Three equal waves whose listed counts add up to 23 robots each. The outer string starts with
    /// two dollar signs, so `{{Wave}}` is filled in while the single braces of the JSON stay as
    /// they are.
    /// </summary>
    private static Content Crowd()
    {
        const string Wave = """
            { "preparationDuration": 1, "spawners": ["A", "B", "C"], "subwaves": [{ "spawnableGroups": [
              { "spawnable": "configs/units/picker", "count": 10 }, { "spawnable": "configs/units/riveter", "count": 6 },
              { "spawnable": "configs/units/hopper", "count": 2 }, { "spawnable": "configs/units/hauler", "count": 2 },
              { "spawnable": "configs/units/sweeper", "count": 2 }, { "spawnable": "configs/units/welder", "count": 1 }] }] }
            """;
        return GameContent.OpenAtOnce(new ContentTexts { ["configs/waves/rust-harbour.json"] = $$"""{ "type": "SurvivalModeConfig", "waves": [{{Wave}}, {{Wave}}, {{Wave}}] }""" });
    }

    private static TestGame Join(TestBattle battle, int ticksAway)
    {
        // The delay must be set before joining, since it applies to the next connection. Three
        // ticks give about 0.05 s.
        battle.Net.Wire.DelayOfNext = ticksAway * Engine.Tests.TestNet.TickLength;
        var player = battle.Join();
        player.Run(TestBattle.Hero(player).ClientAimHelperInit);
        return player;
    }

    /// <summary>Faces the nearest robot and performs random actions.</summary>
    private static void Play(UnitNetwork hero, Witness witness, Random random)
    {
        // The nearest robot is picked from what this player's witness sees, not from the server's
        // units; without a living one the hero keeps its direction. Both players draw from the
        // same seeded `random`, so adding or reordering draws changes the whole course of the
        // battle for a given seed.
        var input = hero.UnitNetworkInput;
        var robots = witness.Units.Where(unit => unit.UnitType == BattleUnitType.Bot && !unit.IsDestroyedOrDead);
        if (robots.MinBy(robot => Vector3.Distance(robot.Position, hero.Position)) is { } nearest)
            input.YRotation = Angles.Signed(Vector3.UnitZ, nearest.Position - hero.Position, Vector3.UnitY);
        input.Move = new(random.Next(-1, 2), random.Next(-1, 2));
        if (random.Next(4) == 0)
            input.ExecuteDodge();
        input.ExecuteAbility(random.Next(6));
        input.ExecuteUltimate();
    }

    /// <summary>
    /// Turns the unit's direction round on every fixed step. Anything but `UnitY` becomes `UnitY`,
    /// so from rest the sequence is forward, back, forward.
    /// </summary>
    private sealed class Undecided : SceneComponent
    {
        protected override void FixedStep()
        {
            var input = this.Get<UnitNetworkInput>()!;
            input.Move = input.Move == Vector2.UnitY ? -Vector2.UnitY : Vector2.UnitY;
        }
    }
}
