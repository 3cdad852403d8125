/*
 * Checks whom a hero aims at by herself and when she shoots, reloads or shoves, without any fire
 * command from a test. Each test calls Begin, which puts the hero at Start and sets up her aim
 * helper, then spawns units at offsets from Start, lets time pass and reads her network state and
 * input. Direct changes to a unit run inside battle.Server.Run, and the battle.Run after them
 * gives the game time to react.
 */
namespace Vortane.Tests;

/// <summary>The player turns and walks; the hero does the rest automatically.</summary>
public sealed class AutomaticAimTests
{
    private static readonly Vector3 Start = new(0, 0, -5.5f);

    /// <summary>
    /// Offsets count from the hero, who looks along positive Z. In the first row the distances are
    /// 6 and about 4.1, so the second robot wins. In the third row, 6 aside and 2 ahead is about 72
    /// degrees off her view.
    /// </summary>
    [Theory]
    [InlineData("the nearer of two", 0, 6, 1, 4, "second")]
    [InlineData("one behind her is none", 0, 6, 0, -3, "first")]
    [InlineData("beside the weapon's angle", 6, 2, 0, -3, "")]
    [InlineData("out of reach", 0, 12.5f, 0, -3, "")]
    public void SheAimsAt(string why, float x, float z, float otherX, float otherZ, string expected)
    {
        using var battle = Begin(out var hero);
        var first = battle.Spawn("hauler", Start + new Vector3(x, 0, z));
        var second = battle.Spawn("hauler", Start + new Vector3(otherX, 0, otherZ));
        battle.Run(1.5);
        var target = hero.UnitNetworkState.Target;
        Assert.True(expected == (target == first.Identity ? "first" : target == second.Identity ? "second" : ""), why);
        Assert.Equal(expected.Length > 0, hero.UnitNetworkInput.ShootingEnabled);
        // A patron missing from the magazine proves that shots were really fired, not only that
        // the input asked for them.
        Assert.Equal(expected.Length > 0, hero.UnitNetworkState.PatronsCount < hero.UnitNetworkState.MaxPatrons);
    }

    [Fact]
    public void SheStopsWhenSheIsTurnedAwayAndReloadsWhenNothingIsLeft()
    {
        using var battle = Begin(out var hero);
        var robot = battle.Spawn("hauler", Start + new Vector3(0, 0, 6));
        battle.Run(1.5);
        Assert.Single(robot.View!.SceneObject.GetAllBelow<UnitViewVFX>());
        // The robot stays 6 ahead of Start, so half a turn puts it behind her; its hit effect must
        // go along with the shooting.
        battle.Server.Run(() => hero.UnitNetworkInput.YRotation = 180);
        battle.Run(0.2);
        Assert.False(hero.UnitNetworkInput.ShootingEnabled);
        Assert.Empty(robot.View!.SceneObject.GetAllBelow<UnitViewVFX>());

        battle.Server.Run(() => hero.UnitNetworkState.PatronsCount = 0);
        battle.Run(0.1);
        Assert.Equal(BehaviourState.Reload, hero.CurrentBehaviourState);
        battle.Run(1.7);
        Assert.Equal(hero.UnitNetworkState.MaxPatrons, hero.UnitNetworkState.PatronsCount);

        battle.Server.Run(() => hero.UnitNetworkInput.YRotation = 0);
        battle.Run(0.2);
        Assert.Single(robot.View!.SceneObject.GetAllBelow<UnitViewVFX>());
        battle.Server.Run(() => hero.UnitNetworkState.Health = 0);
        battle.Run(0.2);
        Assert.Empty(robot.View!.SceneObject.GetAllBelow<UnitViewVFX>());
    }

    [Fact]
    public void SheTurnsToARobotAsSoonAsTheLampBeforeItIsGone()
    {
        using var battle = Begin(out var hero);
        var foreman = battle.Spawn("dummy", Start + new Vector3(0, 0, -5));
        var robot = battle.Spawn("hauler", Start + new Vector3(0, 0, 6));
        // The lamp at 4 is nearer than the hauler at 6, and the foreman stands behind her, so the
        // lamp has to be the first target.
        battle.Server.Run(() => battle.Services.Resolve<ObjectCommandSender<TotemConfig>>().SendInstantiateForUnit(
            battle.Services.Resolve<IConfigCollection<TotemConfig>>()["signal-lamp"], foreman.Identity, Start + new Vector3(0, 0, 4)));
        var lamp = battle.Services.Resolve<IReadOnlyObjectCollection<uint, ITotem>>().Single().Identity;
        battle.RunUntil(() => hero.UnitNetworkState.Target == lamp);
        // It is not shot down, but goes with its owner.
        battle.Server.Run(() => battle.Services.Resolve<IBotSpawnFacade>().DestroyBot(foreman));
        battle.Run(0.1);
        Assert.Equal(robot.Identity, hero.UnitNetworkState.Target);
    }

    [Fact]
    public void SheShovesWhoComesTooNear()
    {
        using var battle = Begin(out var hero);
        var robot = battle.Spawn("picker", Start + new Vector3(0, 0, 1.2f));
        battle.RunUntil(() => hero.CurrentBehaviourState == BehaviourState.MeleeAttack);
        // Health is read as the shove begins, before its blow lands. A blow stronger than the
        // health left ends at 0, hence the Max below.
        var health = robot.UnitNetworkState.Health;
        battle.Run(0.3);
        Assert.Equal(Math.Max(health - GameContent.All.LoadNow<MeleeWeaponConfig>("configs/natural-weapons/shove").Damage, 0), robot.UnitNetworkState.Health);
    }

    private static TestBattle Begin(out UnitNetwork hero)
    {
        var battle = new TestBattle(content: UnitContent.All);
        // A lambda cannot capture an out parameter, so the hero is kept in a local as well.
        var own = hero = TestBattle.Hero(battle.Server);
        battle.Server.Run(() =>
        {
            own.UnitMovement.ResetMovement(Start, Vector3.Zero);
            own.ClientAimHelperInit();
        });
        return battle;
    }
}
