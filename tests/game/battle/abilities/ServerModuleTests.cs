/*
 * Follows units through their own behaviour in a battle that nobody has joined, and compares
 * position, health and state at set moments. A test spawns its units, usually requests the first
 * ability through Cast, and then runs the battle in short spans. Those spans count from the
 * request, after the short run-in that Cast adds. They are chosen to fall into a phase such as
 * aiming, flying or running, so a change of these times in the ability configs can move a check
 * into another phase.
 */
namespace Vortane.Tests.Battle;

/// <summary>What robots and bosses do in addition to the effects of their abilities, with the abilities of the real game.</summary>
public sealed class ServerModuleTests : IDisposable
{
    /// <summary>
    /// xUnit creates a new instance of the class for each test case, so no case sees the units of
    /// another.
    /// </summary>
    private readonly TestBattle _battle = new(content: UnitContent.All);

    public void Dispose() => _battle.Dispose();

    [Theory]
    [InlineData("stays", true)]
    [InlineData("leaves the circle", false)]
    public void HopperLandsWhereHeHasAimed(string what, bool isHit)
    {
        var hopper = _battle.Spawn("hopper", new(0, 0, 0));
        var hero = _battle.Spawn("dummy", new(0, 0, 6), BattleUnitType.Player);
        Cast(hopper);
        _battle.Run(0.5);
        if (what == "leaves the circle")
            _battle.Server.Run(() => hero.UnitMovement.ResetMovement(new(5, 0, 6), Vector3.Zero));
        _battle.Run(0.2);
        // 0.7 seconds after the request he is still aiming. The hero has moved by then in the
        // second case, so the leap starts after its target has left.
        Assert.InRange(hopper.Position.Z, -0.5f, 0.5f);
        _battle.Run(1);
        // He lands near z 6 in both cases, because the place was fixed when he aimed and doesn't
        // follow the hero.
        Assert.True(hopper.Position.Z > 4, $"{what}: {hopper.Position}");
        Assert.Equal(1000 - (isHit ? UnitContent.HarmOf("jump") : 0), hero.UnitNetworkState.Health);
        Assert.True(hopper.UnitMovement.SwitchedOn && hopper.PhysicsBody.Gravity);
    }

    /// <summary>Each unit in its way is hit once; then the Hauler is exhausted.</summary>
    [Fact]
    public void HaulerCharges()
    {
        var hauler = _battle.Spawn("hauler", new(0, 0, -1));
        var ahead = _battle.Spawn("dummy", new(0, 0, 5.5f), BattleUnitType.Player);
        var aside = _battle.Spawn("dummy", new(5, 0, 7), BattleUnitType.Player);
        Cast(hauler, target: ahead.Position);
        _battle.Run(0.8);
        // The wind-up: 0.8 seconds after the request he has not left his place at z -1.
        Assert.InRange(hauler.Position.Z, -1.5f, -0.5f);
        _battle.RunUntil(() => hauler.CurrentBehaviourState == BehaviourState.Stun);
        Assert.True(hauler.Position.Z > 2.5f, $"{hauler.Position}");
        // Exactly one hit's damage shows that touching the unit over several ticks counts once.
        // The other unit, 5 to the side, keeps its full health.
        Assert.Equal((1000 - UnitContent.All.LoadNow<RunConfig>("configs/runs/hauler").Damage, 1000), (ahead.UnitNetworkState.Health, aside.UnitNetworkState.Health));
        Assert.True(hauler.UnitMovement.SwitchedOn && !hauler.ImpactState.IsCastingAny);
    }

    [Fact]
    public void HaulerWhoIsStoppedBeforeHeChargesWalksOn()
    {
        var hauler = _battle.Spawn("hauler", new(0, 0, -1));
        var ahead = _battle.Spawn("dummy", new(0, 0, 5.5f), BattleUnitType.Player);
        Cast(hauler, target: ahead.Position);
        // Still within the wind-up, during which his movement is switched off.
        _battle.Run(0.3);
        Assert.False(hauler.UnitMovement.SwitchedOn);
        _battle.Server.Run(() => hauler.ImpactState.InterruptImpact(hauler.ImpactRoster!.Abilities[0].Data.Config!));
        // Checked without running the battle on: the interruption itself has to give the movement
        // back.
        Assert.True(hauler.UnitMovement.SwitchedOn);
    }

    /// <summary>It no longer moves, and does no damage.</summary>
    [Theory]
    [InlineData("hauler", "is stunned as he runs", 1.05)]
    [InlineData("hauler", "dies as he runs", 1.05)]
    [InlineData("hauler", "dies when the cast is over", 1.05)]
    [InlineData("hopper", "is stunned as he aims", 0.5)]
    [InlineData("hopper", "is stunned as he flies", 1)]
    [InlineData("hopper", "dies as he flies", 1)]
    public void WhoIsStoppedOnHisWayStaysThere(string id, string what, double time)
    {
        // Needs a dedicated server, unlike the shared battle, so it creates its own.
        using var battle = new TestBattle(dedicated: true, UnitContent.All);
        var robot = battle.Spawn(id, new(0, 0, 0));
        var hero = battle.Spawn("dummy", new(0, 0, 6), BattleUnitType.Player);
        battle.Run(0.2);
        battle.Server.Run(() => robot.UnitNetworkInput.ExecuteAbility(0));
        battle.Run(time);
        var place = robot.Position;
        battle.Server.Run(() =>
        {
            if (what.Contains("cast is over", StringComparison.Ordinal))
                robot.ImpactState.ResetImpactState("charge");
            if (what.StartsWith("dies", StringComparison.Ordinal))
                battle.Services.Resolve<IDamageService>().KillInstantly(hero, robot);
            else
                robot.ServerAddUnitEffect(new() { Config = battle.Services.Resolve<IConfigCollection<UnitEffectConfig>>()["stunned"], EndTime = 100 });
        });
        battle.Run(1.5);
        Assert.True(Vector3.Distance(place, robot.Position) < 0.3f, $"{id} who {what}: from {place} to {robot.Position}");
        Assert.True(hero.UnitNetworkState.IsHealthFull && robot.UnitMovement.SwitchedOn);
    }

    /// <summary>Ten points in the first second and more in each that follows; for units that come back it starts again.</summary>
    [Fact]
    public void CloudHurtsMoreAndMore()
    {
        var sweeper = _battle.Spawn("sweeper", new(0, 0, 0));
        var hero = _battle.Spawn("dummy", new(0, 0, 2), BattleUnitType.Player);
        var friend = _battle.Spawn("dummy", new(2, 0, 0));
        float Lose(double seconds)
        {
            var before = hero.UnitNetworkState.Health;
            _battle.Run(seconds);
            return before - hero.UnitNetworkState.Health;
        }

        // Lets the units settle, so that the first measured second lies wholly inside the cloud.
        _battle.Run(0.1);
        var first = Lose(1);
        Assert.InRange(first, 12, 20);
        Assert.True(Lose(1) > first + 5);
        _battle.Server.Run(() => hero.UnitMovement.ResetMovement(new(0, 0, 9), Vector3.Zero));
        _battle.Run(0.2);
        // At z 9 the hero is out of reach, and nothing may go on hurting him.
        Assert.Equal(0, Lose(0.5));
        _battle.Server.Run(() => hero.UnitMovement.ResetMovement(new(0, 0, 2), Vector3.Zero));
        _battle.Run(0.1);
        // Close to the first second again, within 3 points. Had the rise continued, the loss would
        // be more than 5 higher, as in the second one.
        Assert.InRange(Lose(1), first - 3, first + 3);
        Assert.True(friend.UnitNetworkState.IsHealthFull);

        // Sets health directly, without the damage service, so the cloud has to notice by itself
        // that its owner has fallen.
        _battle.Server.Run(() => sweeper.UnitNetworkState.Health = 0);
        Assert.Equal(0, Lose(0.5));
    }

    /// <summary>Whenever another quarter of its health is lost, also after the number of heroes has changed the total.</summary>
    [Fact]
    public void GantryDropsContainersAtEachQuarter()
    {
        var gantry = _battle.Spawn("gantry", new(0, 0, 0));
        var casts = 0;
        gantry.ImpactState.CastStarted.Add(id => casts += id == "freight" ? 1 : 0);
        void SetHealth(float part)
        {
            _battle.Server.Run(() => gantry.UnitNetworkState.Health = gantry.UnitNetworkState.MaxHealth * part);
            _battle.Run(2);
        }

        // Quarters have to be taken from this reduced total; measured against the old one, even
        // 0.9 would lie below half.
        _battle.Server.Run(() => gantry.UnitNetworkState.MaxHealth *= 0.35f);
        // 0.74 passes the first quarter and gives one cast; 0.6 passes none. 0.2 passes both one
        // half and one quarter, but adds only a single cast, so the count is 2 and stays there at
        // 0.1.
        foreach (var (part, expected) in new[] { (0.9f, 0), (0.74f, 1), (0.6f, 1), (0.2f, 2), (0.1f, 2) })
        {
            SetHealth(part);
            Assert.True(casts == expected, $"at {part}: {casts}");
        }
    }

    /// <summary>It follows right after the seals, and its ink stays.</summary>
    [Fact]
    public void BigStampFollowsTheSeals()
    {
        var boss = _battle.Spawn("harbourmaster", new(0, 0, 0));
        var hero = _battle.Spawn("dummy", new(0, 0, 6), BattleUnitType.Player);
        Cast(boss);
        // Only the first ability was requested; the special one has to start on its own.
        _battle.RunUntil(() => boss.ImpactRoster!.Special.IsCasting);
        _battle.RunUntil(() => hero.UnitNetworkState.Health < 900);
        _battle.Run(0.3);
        Assert.Contains(hero.UnitNetworkEffects.States, effect => effect.Config!.Id == "sticky");
    }

    /// <summary>Once in each cooldown of twelve seconds; so not in the first twelve seconds of the battle either.</summary>
    [Fact]
    public void CableCanBeThrownTwice()
    {
        var fenna = _battle.Spawn("fenna", new(0, 0, 0), BattleUnitType.Player);
        var cable = fenna.ImpactRoster!.Abilities[0];
        // One second more than the cooldown, so that a throw has been added to the one at hand.
        _battle.Run(13);
        foreach (var isReadyAgain in new[] { true, false })
        {
            Cast(fenna);
            Assert.True(cable.IsCasting);
            _battle.Run(0.5);
            // After the first throw another is ready at once; after the second, less than two
            // seconds into the test, none is.
            Assert.Equal(isReadyAgain, cable.CanExecute);
        }
    }

    /// <summary>Requests the first ability as the AI does, facing its target.</summary>
    private void Cast(UnitNetwork unit, Vector3? target = null)
    {
        // Gives units that have just been spawned time to start before the request.
        _battle.Run(0.2);
        _battle.Server.Run(() =>
        {
            // Turns the unit by the angle from +Z around the Y axis. A target straight ahead, from
            // z -1 to z 5.5, gives 0; without a target the unit keeps its direction.
            if (target is { } place)
                unit.UnitNetworkInput.YRotation = Angles.Signed(Vector3.UnitZ, place - unit.Position, Vector3.UnitY);
            unit.UnitNetworkInput.ExecuteAbility(0);
        });
    }
}
