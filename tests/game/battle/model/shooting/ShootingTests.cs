/*
 * Checks shooting from the trigger to the target. The first tests run whole battles and count the
 * OnShoot and SingleAttacked events on the server's copy and on a client's, which must agree in
 * spite of delay. TriggerIs takes the network out and ticks a ShootingLogic of its own by hand, to
 * see in which step an attack begins, shoots or freezes the unit. BulletMeets leaves out the
 * trigger as well and casts a single ray at units and walls.
 */
namespace Vortane.Tests;

public sealed class ShootingTests
{
    /// <summary>Bullets fly on all sides, but only those of the server do damage, whoever shoots.</summary>
    [Theory]
    [InlineData("a host")]
    [InlineData("a client of a dedicated server")]
    public void HeroShootsARobot(string who)
    {
        using var battle = new TestBattle(dedicated: who != "a host", UnitContent.All);
        var player = who == "a host" ? battle.Server : battle.Join();
        var hero = TestBattle.Hero(player);
        battle.Run(0.2);
        var robot = battle.Spawn("dummy", hero.Position + new Vector3(0, 0, 5));
        var shots = 0;
        // Shots are counted on the server's copy, whoever owns the hero, as the ammunition and the
        // damage are compared with that count.
        TestBattle.On(battle.Server, hero)!.ShootingLogic.OnShoot += () => shots++;
        battle.Run(0.2);
        player.Run(() =>
        {
            hero.UnitNetworkInput.SetAimDirection(robot.FocusPoint - hero.ShootPoint);
            hero.UnitNetworkInput.SetShooting(true);
        });
        battle.Run(1);
        // The trigger is released and the battle runs on, so that the last bullets land and the
        // last changes reach the client before anything is compared.
        player.Run(() => hero.UnitNetworkInput.SetShooting(false));
        battle.Run(0.5);

        Assert.InRange(shots, 6, 9);
        // More than 10 damage per shot on average is required, so a few shots that do nothing
        // would be noticed.
        Assert.True(robot.UnitNetworkState.Health < 1000 - shots * 10, $"{robot.UnitNetworkState.Health} left after {shots} shots");
        Assert.Equal(30 - shots, hero.UnitNetworkState.PatronsCount);
        Assert.Equal(robot.UnitNetworkState.Health, TestBattle.On(player, robot)!.UnitNetworkState.Health);
    }

    /// <summary>A robot that raised its weapon twice for one shot would seem to stutter.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void EachAttackIsSeenToBeginOnce(bool dedicated)
    {
        using var battle = new TestBattle(dedicated, UnitContent.All);
        var client = battle.Join();
        var unit = battle.Spawn("marksman", new(0, 0, 4));
        battle.RunUntil(() => TestBattle.On(client, unit)?.View is not null);
        // The delay begins only when the client shows the robot, so it affects the attacks but not
        // the setup.
        battle.Net.Wire.Delay = 0.05;
        var (begun, shot) = (new int[2], new int[2]);
        // Index 0 is the server's copy and index 1 the client's. Both arrays are filled by the
        // handlers while the battle runs.
        foreach (var (i, side) in new[] { unit, TestBattle.On(client, unit)! }.Index())
        {
            side.UnitNetworkState.SingleAttacked += () => begun[i]++;
            side.ShootingLogic.OnShoot += () => shot[i]++;
        }

        battle.Server.Run(() => unit.UnitNetworkInput.SetShooting(true));
        // The trigger is released as soon as the server has fired the fourth shot. A fifth attack
        // that began on either side would show up in "begun".
        battle.RunUntil(() => shot[0] == 4);
        battle.Server.Run(() => unit.UnitNetworkInput.SetShooting(false));
        battle.Run(0.2);
        Assert.Equal([4, 4], shot);
        Assert.Equal([4, 4], begun);
    }

    /// <summary>The message that the magazine is empty arrives when its last shot is due, and must not suppress it.</summary>
    [Fact]
    public void LastShotOfAMagazineIsSeen()
    {
        using var battle = new TestBattle(dedicated: true, UnitContent.All);
        var client = battle.Join();
        var unit = battle.Spawn("boje", new(0, 0, 4));
        battle.RunUntil(() => TestBattle.On(client, unit)?.View is not null);
        (battle.Net.Wire.Delay, battle.Net.Wire.Jitter) = (0.05, 0.02);
        battle.Run(0.5);
        var (shot, seen) = (0, 0);
        unit.ShootingLogic.OnShoot += () => shot++;
        TestBattle.On(client, unit)!.ShootingLogic.OnShoot += () => seen++;
        for (var round = 1; round <= 8; round++)
        {
            battle.Server.Run(() =>
            {
                // The magazine is set to three directly, so a round needs no reload and ends after
                // exactly three shots.
                unit.UnitNetworkState.PatronsCount = 3;
                unit.UnitNetworkInput.SetShooting(true);
            });
            battle.RunUntil(() => unit.UnitNetworkState.PatronsCount == 0);
            battle.Run(0.2);
            battle.Server.Run(() => unit.UnitNetworkInput.SetShooting(false));
            // The pause grows by 7 ms each round, so that the messages meet the client's shots at
            // a different moment each time.
            battle.Run(0.2 + round * 0.007);
            // The counts are never reset: after round 2 both must be 6. A shot missing on the
            // client therefore fails in its own round.
            Assert.Equal((round * 3, round * 3), (shot, seen));
        }
    }

    /// <summary>
    /// A cycle of 8 steps that shoots after the second: B begins, S shoots, F must not move. The step that begins a
    /// cycle is not part of it.
    /// </summary>
    [Theory]
    [InlineData("held", "++++++++++++++++", "B.B.S..FFFB.B.S.")]
    [InlineData("released at once", "+---------------", "B.B.S..FF.......")]
    [InlineData("pressed again behind the end", "+----------+----", "B.B.S..FF..B.B.S")]
    [InlineData("stunned on the way, then free again", "++++xxx+++++++++", "B.B....B.S..FFFB")]
    public void TriggerIs(string how, string trigger, string expected)
    {
        using var battle = new TestBattle(content: UnitContent.All);
        var unit = battle.Spawn("marksman", new(0, 0, 4));
        battle.Run(0.1);
        // This logic belongs to no running battle loop, so it advances only by the calls to Tick
        // below, an eighth of a second each.
        var logic = new ShootingLogic(unit);
        var seen = "";
        var now = '.';
        logic.OnBeginAttack += () => now = 'B';
        logic.OnShoot += () => now = 'S';
        battle.Server.Run(() =>
        {
            foreach (var press in trigger)
            {
                unit.UnitNetworkState.BehaviourState = press == 'x' ? BehaviourState.Stun : BehaviourState.None;
                unit.UnitNetworkInput.SetShooting(press == '+');
                // Cleared before the tick, so that a letter can only come from an event of this
                // step.
                now = '.';
                logic.Tick(0.125f);
                // An event goes before the freeze: F appears only in steps in which nothing began
                // and nothing was shot.
                seen += now == '.' && logic.NeedFreeze ? 'F' : now;
            }
        });
        Assert.True(expected == seen, $"{how}: {seen}, not {expected}");
    }

    /// <summary>
    /// The robots stand 3.5 m and 5 m ahead. A wall before them stops the ray, while one between
    /// them is still reported behind the near robot, although without piercing bullets the far
    /// robot is not.
    /// </summary>
    [Theory]
    [InlineData("nothing", true, "near")]
    [InlineData("a wall before them", false, "wall 2")]
    [InlineData("two walls before them", false, "wall 2")]
    [InlineData("a wall between them", true, "near, wall 4")]
    [InlineData("a friend before them", true, "near")]
    [InlineData("nothing, with piercing bullets", true, "near, far")]
    public void BulletMeets(string what, bool hits, string expected)
    {
        using var battle = new TestBattle(content: UnitContent.All);
        var hero = TestBattle.Hero(battle.Server);
        battle.Run(0.1);
        var names = new Dictionary<object, string>
        {
            [battle.Spawn("dummy", hero.Position + new Vector3(0, 0, 3.5f))] = "near",
            [battle.Spawn("dummy", hero.Position + new Vector3(0, 0, 5))] = "far",
        };
        battle.Run(0.1);
        battle.Server.Run(() =>
        {
            // The friend is not in "names", so a ray that met it would fail at the lookup instead
            // of passing unnoticed.
            if (what == "a friend before them")
                battle.Spawn("dummy", hero.Position + new Vector3(0, 0, 2), BattleUnitType.Player);
            // Both wordings are needed, because "walls before" does not contain "wall before".
            if (what.Contains("wall before") || what.Contains("walls before"))
                Wall(2);
            // The second wall would round to 2 as well, so meeting both would read "wall 2, wall
            // 2".
            if (what.Contains("walls before"))
                Wall(2.5f);
            if (what.Contains("between"))
                Wall(4.25f);
            if (what.Contains("piercing"))
                hero.ServerAddUnitEffect(new UnitEffectState { Config = new UnitEffectConfig { Type = UnitEffectTypes.PiercingBullets }, EndTime = 99 });
            var met = new List<string>();
            // The range of 6 m covers both robots and the walls. Hits on units and on walls go to
            // separate callbacks, but into one list, which keeps their order.
            var result = hero.AimTargetFinder.TryShootRaycast(
                hero, hero.ShootPoint, Vector3.UnitZ, 6, hit => met.Add(names[hit.Target]), wall => met.Add($"wall {MathF.Round(wall.Point.Z - hero.Position.Z)}"));
            Assert.Equal(expected, string.Join(", ", met));
            Assert.Equal(hits, result.HasFlag(RaycastHitResult.Hit));
        });

        void Wall(float ahead)
        {
            var wall = new SceneObject(battle.Server.World, "wall").Add<BoxCollider>();
            // The wall is 0.1 m thick, so the ray meets it 0.05 m before its centre: at 1.95 m for
            // the first one, which rounds to 2.
            wall.Size = new(4, 4, 0.1f);
            wall.Transform.Position = hero.Position + new Vector3(0, 0, ahead);
        }
    }
}
