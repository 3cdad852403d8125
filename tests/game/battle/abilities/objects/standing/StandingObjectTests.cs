/*
 * Checks objects that stand in the battle for a while: totems, traps and areas of effects. They
 * are created on the server by command senders, and the tests then compare the server's state with
 * the client's after some battle time. The main rule under test is that what an object does to a
 * unit ends with the object, whether it is shot, runs out or loses its host. PutUp creates a
 * totem, and On reads the objects that a game knows by their network id.
 */
namespace Vortane.Tests;

public sealed class StandingObjectTests
{
    /// <summary>Two lamps give their orders only once; the orders end with the last lamp.</summary>
    [Fact]
    public void TotemsKeepTheirHostUnderEffects()
    {
        using var battle = new TestBattle(dedicated: true, UnitContent.All);
        var client = battle.Join();
        var host = battle.Spawn("dummy", new(0, 0, 4));
        var first = PutUp(battle, "signal-lamp", host, new(6, 0, 6));
        battle.Run(1);
        PutUp(battle, "signal-lamp", host, new(-6, 0, 6));
        battle.Run(0.3);
        Assert.Equal(2, On<ITotem>(client).Count);
        // Both the server's unit and the client's copy of it must hold a single effect, although
        // two lamps stand.
        Assert.All([host, TestBattle.On(client, host)!], side => Assert.Equal("orders", Assert.Single(side.UnitNetworkEffects.States).Config!.Id));

        // Shots hit it by its collider on both sides, until it is destroyed.
        var seen = On<ITotem>(client)[first.Identity!.NetId];
        battle.Server.Run(() => battle.Services.Resolve<IDamageService>().KillInstantly(host, first));
        // The second lamp still stands, so the host must keep its orders.
        Assert.Single(host.UnitNetworkEffects.States);
        battle.Run(0.3);
        Assert.All([first, seen], side => Assert.True(side.State.IsDead && !side.Physics.Collider.SwitchedOn));
        battle.Run(2);
        Assert.Single(On<ITotem>(client));
        // Nobody destroys the second lamp. It has to run out by itself, and the effect must go
        // with it.
        battle.RunUntil(() => On<ITotem>(client).Count == 0);
        Assert.Empty(host.UnitNetworkEffects.States);
        // Totems are also listed by collider, and that list must be emptied too.
        Assert.Empty(battle.Services.Resolve<IReadOnlyObjectCollection<Collider, ITotem>>());
    }

    [Fact]
    public void TotemsGoWithTheirHost()
    {
        using var battle = new TestBattle(dedicated: true, UnitContent.All);
        var host = battle.Spawn("dummy", new(0, 0, 4));
        PutUp(battle, "time-clock", host, new(6, 0, 6));
        battle.Server.Run(() => battle.Services.Resolve<IBotSpawnFacade>().DestroyBot(host));
        battle.Run(0.1);
        Assert.Empty(battle.Services.Resolve<IReadOnlyObjectCollection<uint, ITotem>>());
    }

    /// <summary>A seal holds its hero in place until it breaks, by itself or by shots; afterwards it can be used again.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TrapHoldsUntilItBreaks(bool isShot)
    {
        using var battle = new TestBattle(dedicated: true, UnitContent.All);
        var client = battle.Join();
        // The hero belongs to the client, but the test needs the server's copy of it, because the
        // trap and the damage are handled there.
        var hero = TestBattle.On(battle.Server, TestBattle.Hero(client))!;
        var template = (ITrap)battle.Services.Resolve<ITrapTemplateRoster>().Templates[0];
        // The second round uses the same template and hero, so a state left over from the first
        // would show here.
        for (var use = 0; use < 2; use++)
        {
            battle.Server.Run(() => battle.Services.Resolve<ObjectCommandSender<ITrap>>().SendInstantiateForUnit(template, hero.Identity, hero.Position));
            // Single also proves that the trap of the round before has left the server's list.
            var trap = battle.Services.Resolve<IReadOnlyObjectCollection<uint, ITrap>>().Single();
            battle.Run(0.5);
            Assert.Equal(hero.NetId, Assert.Single(On<ITrap>(client)).State.CapturedUnitId);
            Assert.True(hero.UnitNetworkState.IsCaptured);
            // A shot of 1000 breaks the trap at once; without it the test waits until the trap
            // dies by itself. Both ways must free the hero.
            if (isShot)
                battle.Server.Run(() => battle.Services.Resolve<IDamageService>().TakeDamage(new DamageSourceDTO(1000, DamageType.Range, 1), hero, trap, hero.Position));
            if (isShot)
                battle.Run(0.1);
            else
                battle.RunUntil(() => trap.State.IsDead);
            Assert.False(hero.UnitNetworkState.IsCaptured);
            battle.Run(2);
            Assert.Empty(On<ITrap>(client));
        }
    }

    /// <summary>Only units inside are under its effects, and all of these end with it.</summary>
    [Fact]
    public void AreaGivesAndTakesBack()
    {
        using var battle = new TestBattle(dedicated: true, UnitContent.All);
        var robot = battle.Spawn("dummy", new(0, 0, 6));
        // The area is placed where the robot stands, so the effect is expected without any
        // movement.
        battle.Server.Run(() => battle.Services.Resolve<ObjectCommandSender<UnitEffectsAreaConfig>>().SendInstantiateForUnit(
            battle.Services.Resolve<IConfigCollection<UnitEffectsAreaConfig>>()["tea-break"], robot.Identity, new(0, 0, 6)));
        battle.Run(0.2);
        Assert.Equal("sticky", Assert.Single(robot.UnitNetworkEffects.States).Config!.Id);
        // The robot goes 6 metres from the centre, which is outside, and then comes back to 1
        // metre, which is inside.
        battle.Server.Run(() => robot.Transform.Position = new(0, 0, 12));
        battle.Run(0.2);
        Assert.Empty(robot.UnitNetworkEffects.States);
        battle.Server.Run(() => robot.Transform.Position = new(0, 0, 7));
        battle.Run(0.2);
        Assert.Single(robot.UnitNetworkEffects.States);
        // Now the robot stays inside, so it is the end of the area that must take the effect away.
        battle.Run(5.6);
        Assert.Empty(robot.UnitNetworkEffects.States);
        Assert.Empty(battle.Services.Resolve<IReadOnlyObjectCollection<uint, IUnitEffectsArea>>());
    }

    /// <summary>
    /// The totem must be in the server's list as soon as the command has run, with the newest one
    /// last.
    /// </summary>
    private static ITotem PutUp(TestBattle battle, string id, UnitNetwork host, Vector3 place)
    {
        battle.Server.Run(() => battle.Services.Resolve<ObjectCommandSender<TotemConfig>>()
            .SendInstantiateForUnit(battle.Services.Resolve<IConfigCollection<TotemConfig>>()[id], host.Identity, place));
        return battle.Services.Resolve<IReadOnlyObjectCollection<uint, ITotem>>().Last();
    }

    private static IReadOnlyObjectCollection<uint, T> On<T>(TestGame game) =>
        ((BattleState)game.State!).BattleContainer.Resolve<IReadOnlyObjectCollection<uint, T>>();
}
