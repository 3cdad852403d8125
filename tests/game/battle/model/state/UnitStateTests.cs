/*
 * Writes the state of battle units on the server, then checks which events are raised and what the
 * clients' copies show. A test starts a battle, spawns a unit, changes UnitNetworkState inside
 * Server.Run, lets the network run for a moment and reads the client's copy through TestBattle.On.
 * Where events matter, Listen turns them into text, so that a whole reaction can be compared with
 * a list of strings. It has to be attached once the unit is initialised and before the values are
 * written, so that the list holds only the changes under test.
 */
namespace Vortane.Tests;

public sealed class UnitStateTests
{
    /// <summary>Each process is told of each change once, whichever of the two sides writes the value.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void EachChangeIsToldOnceInEachProcess(bool dedicated)
    {
        using var battle = new TestBattle(dedicated, UnitContent.All);
        var client = battle.Join();
        var unit = battle.Spawn("dummy", new(0, 0, 4));
        battle.RunUntil(() => TestBattle.On(client, unit) is { UnitNetworkState.IsInitialized: true });
        // ToArray attaches the listeners now. A lazy query would subscribe only when the lists are
        // read, after the changes, and again at each reading.
        var heard = new[] { unit, TestBattle.On(client, unit)! }.Select(Listen).ToArray();

        battle.Server.Run(() =>
        {
            var state = unit.UnitNetworkState;
            state.Health = 400;
            state.Stamina = 20;
            state.Energy = 100;
            state.Exp = 7;
            state.PatronsCount = 3;
            state.IsInvincible = true;
            state.IsCaptured = true;
            state.IsCaptured = true;
            state.BehaviourState = BehaviourState.Stun;
            state.MaxHealth = 1200;
        });
        battle.Run(0.2);

        // The numbers are differences from the dummy's starting values: 400 - 1000 is -600, and
        // 1200 - 1000 is 200. Energy of 100 raises both the change and "filled", while the two
        // captures in a row raise one event.
        string[] expected = ["health -600", "stamina", "energy 100", "filled", "exp 7", "patrons", "invincible", "captured", "state Stun", "max 200"];
        // Sorted, so events may come in another order on the client, but a missing or doubled one
        // still fails.
        Assert.All(heard, list => Assert.Equal(expected.Order(), list.Order()));
    }

    /// <summary>A hit that would have killed the boss counts as a death; then the boss stands there, angry.</summary>
    [Theory]
    [InlineData(600, "")]
    [InlineData(400, "health -600, patrons, max 1000, health 1600, config boss-angry, energy 40")]
    [InlineData(0, "state Dead, health -1000, died, patrons, max 1000, state None, health 2000, raised, config boss-angry, energy 40")]
    public void BossTurnsWhenHeIsNearlyBeaten(float health, string expected)
    {
        using var battle = new TestBattle(dedicated: true, UnitContent.All);
        var client = battle.Join();
        var boss = battle.Spawn("boss", new(0, 0, 4));
        battle.RunUntil(() => TestBattle.On(client, boss) is { UnitNetworkState.IsInitialized: true });
        Assert.Equal(2500, boss.UnitNetworkState.PhasesMaxHealth);
        Assert.Equal(2500, boss.UnitNetworkState.PhasesHealth);
        var heard = Listen(boss);

        battle.Server.Run(() => boss.UnitNetworkState.Health = health);
        // The setter raises its events before it returns, so no network step is needed, and here
        // their order counts. An empty expectation stands for a hit that changes no phase: from
        // 1000 to 600 is just "health -400". Otherwise the health ends at 2000, as 400 + 1600 or
        // as 0 + 2000.
        Assert.Equal(expected == "" ? ["health -400"] : expected.Split(", "), heard);
        Assert.Equal(expected == "", boss.RangeWeapon is null);
        Assert.Equal(expected.Contains("died") ? 1 : 0, boss.UnitNetworkState.DeathsCounter);
        battle.Run(0.2);

        var seen = TestBattle.On(client, boss)!;
        Assert.Equal(boss.UnitNetworkState.UnitConfig!.Id, seen.UnitNetworkState.UnitConfig!.Id);
        Assert.Equal(boss.UnitNetworkState.Health, seen.UnitNetworkState.Health);
        Assert.Equal(boss.UnitNetworkState.PatronsCount, seen.UnitNetworkState.PatronsCount);
        Assert.Equal(2500, seen.UnitNetworkState.PhasesMaxHealth);
        // With a gun in this phase, the boss can shoot.
        Assert.Equal(boss.RangeWeapon is not null, boss.ShootingLogic is ShootingLogic);
        Assert.Equal(boss.RangeWeapon is not null, seen.ShootingLogic is ShootingLogic);
    }

    [Fact]
    public void WhoJoinsLateSeesTheUnitAsItIs()
    {
        using var battle = new TestBattle(content: UnitContent.All);
        var hero = TestBattle.Hero(battle.Server);
        var unit = battle.Spawn("dummy", new(3, 0, 4));
        battle.Server.Run(() =>
        {
            // Both values are set before the client joins, so it must learn them from the first
            // state of the objects, not from later changes.
            hero.UnitNetworkState.PatronsCount = 4;
            unit.UnitNetworkState.Health = 0;
        });
        battle.Run(0.1);

        var client = battle.Join();
        battle.RunUntil(() => TestBattle.On(client, unit)!.View is not null);
        var (seenHero, seen) = (TestBattle.On(client, hero)!, TestBattle.On(client, unit)!);
        Assert.Equal(4, seenHero.UnitNetworkState.PatronsCount);
        Assert.Equal(hero.UnitNetworkState.PlayerName, seenHero.UnitNetworkState.PlayerName);
        Assert.Equal(BattleUnitTypeHelper.Bot, seen.AimTarget!.SceneObject.Tag);
        Assert.Equal(BehaviourState.Dead, seen.CurrentBehaviourState);
        // Fallen units block nobody, on any side.
        Assert.All([unit, seen], fallen => Assert.False(fallen.Body!.SceneObject.ActiveInScene));
    }

    /// <summary>A client reuses the objects of removed units for the next ones.</summary>
    [Fact]
    public void NextUnitHasNothingOfTheLastOne()
    {
        using var battle = new TestBattle(dedicated: true, UnitContent.All);
        var client = battle.Join();
        var first = battle.Spawn("boss", new(3, 0, 4));
        battle.RunUntil(() => TestBattle.On(client, first)?.View is not null);
        // At 0 the boss turns, which leaves a counted death, 2000 health, a gun and another config
        // behind: plenty that the next unit could inherit by mistake.
        battle.Server.Run(() => first.UnitNetworkState.Health = 0);
        battle.Run(0.2);
        var seen = TestBattle.On(client, first)!;
        battle.Server.Run(() => battle.Server.World.Network.Server.Destroy(first.Identity));
        // The copy must be out of use before the next spawn, or it couldn't be reused and
        // Assert.Same would fail.
        battle.RunUntil(() => !seen.SceneObject.Active);

        var second = battle.Spawn("dummy", new(-3, 0, 4));
        battle.RunUntil(() => TestBattle.On(client, second)?.View is not null);
        var next = TestBattle.On(client, second)!;
        Assert.Same(seen, next);
        Assert.Equal(BehaviourState.None, next.CurrentBehaviourState);
        Assert.Equal(1000, next.UnitNetworkState.Health);
        Assert.Equal(0, next.UnitNetworkState.DeathsCounter);
        Assert.IsType<EmptyShootingLogic>(next.ShootingLogic);
        Assert.Single(next.SceneObject.GetAllBelow<UnitViewConfig>(inactive: true), body => body.Exists());
        // The buffer has room for four, so that a leftover collider would raise the count to 2
        // instead of being cut off.
        var target = client.World.Physics.OverlapSphere(next.Position + Vector3.UnitY, 0.1f, new Collider[4], new LayerMask(1 << 21));
        Assert.Equal(1, target);
    }

    [Fact]
    public void ReleaseWithoutACaptureIsAnError()
    {
        using var battle = new TestBattle(content: UnitContent.All);
        var unit = battle.Spawn("dummy", new(0, 0, 4));
        battle.Server.Run(() =>
        {
            // Captures are counted, so a release needs an earlier capture. Without one the setter
            // throws.
            var failure = Assert.Throws<InvalidOperationException>(() => unit.UnitNetworkState.IsCaptured = false);
            Assert.Equal($"netId: {unit.NetId} | Negative _capturedCounter!", failure.Message);
        });
        Assert.False(unit.UnitNetworkState.IsCaptured);
    }

    /// <summary>
    /// Records events as text, in the order in which they are raised. The wording must match the
    /// expected lists above. None of those has "reset", so an unexpected reset of the energy fails
    /// the comparison.
    /// </summary>
    private static List<string> Listen(UnitNetwork unit)
    {
        var heard = new List<string>();
        var state = unit.UnitNetworkState;
        state.HealthChanged += diff => heard.Add($"health {diff}");
        state.MaxHealthChanged += diff => heard.Add($"max {diff}");
        state.StaminaChanged += () => heard.Add("stamina");
        state.EnergyChanged += diff => heard.Add($"energy {diff}");
        state.EnergyFilled += () => heard.Add("filled");
        state.EnergyReset += () => heard.Add("reset");
        state.ExpChanged += diff => heard.Add($"exp {diff}");
        state.PatronsCountChanged += () => heard.Add("patrons");
        state.IsInvincibleChanged += () => heard.Add("invincible");
        state.IsCapturedChanged += () => heard.Add("captured");
        // This event carries no value, so the state is read while it is being raised. That is how
        // the falling boss gives "state Dead" and later "state None".
        state.BehaviourStateChanged += () => heard.Add($"state {state.BehaviourState}");
        state.Died += _ => heard.Add("died");
        state.Raised += _ => heard.Add("raised");
        state.UnitConfigChanged += (_, now) => heard.Add($"config {now}");
        return heard;
    }
}
