/*
 * Plays battles with barrels and shooting targets on the server and, in the first test, on clients
 * that join before and after the explosions. Damage goes through the damage service inside
 * `Server.Run`; then the battle runs for a set time and the tests read the state left behind.
 * `Barrels` sorts by network id, so the same index means the same barrel on the server and on the
 * clients.
 */
namespace Vortane.Tests;

public sealed class PropTests
{
    /// <summary>A barrel stays until it explodes, sets off the next one, and doesn't exist for players who join later.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void BarrelsGoOffOneAfterTheOther(bool dedicated)
    {
        using var battle = new TestBattle(dedicated, UnitContent.All);
        var client = battle.Join();
        var barrels = Barrels(battle.Server).ToArray();
        var (first, second) = (barrels[0], barrels[1]);
        // Stands 2.5 m from the first barrel, where the blasts must hurt but not kill it.
        var near = battle.Spawn("dummy", first.Position + new Vector3(2, 0, -1.5f));
        battle.Server.Run(() =>
        {
            second.Transform.Position = first.Position + new Vector3(0, 0, 2);
            battle.Services.Resolve<IDamageService>().TakeDamage(new DamageSourceDTO(500, DamageType.Ability, 1), near, first, first.FocusPoint);
        });
        // The hit kills the barrel at once, but its aim target stays on until it explodes, some
        // time within the next 1.5 seconds.
        Assert.True(first.IsDead && first.AimTarget.SwitchedOn);
        battle.Run(1.5);
        var late = battle.Join();
        Assert.InRange(near.UnitNetworkState.Health, 1, 999);
        foreach (var game in new[] { battle.Server, client, late })
        {
            var standing = Barrels(game).Select(barrel => barrel.AimTarget.SwitchedOn).ToArray();
            Assert.Equal([false, false, true, true], standing);
        }

        battle.Server.Run(battle.Services.Resolve<BarrelFacade>().ResetBarrels);
        battle.Run(0.3);
        Assert.All([battle.Server, client, late], game => Assert.All(Barrels(game), barrel => Assert.True(barrel.AimTarget.SwitchedOn && barrel.IsHealthFull)));
    }

    [Fact]
    public void BurnsDownAfterOneHit()
    {
        using var battle = new TestBattle(dedicated: true, UnitContent.All);
        var barrel = Barrels(battle.Server).First();
        battle.Server.Run(() => battle.Services.Resolve<IDamageService>().TakeDamage(new DamageSourceDTO(2, DamageType.Range, 1), barrel, barrel, barrel.FocusPoint));
        battle.Run(0.9);
        // The hit takes 2 and the fire another 2 within 0.9 seconds; the rest must burn away
        // without a second hit.
        Assert.Equal(barrel.MaxHealth - 4, barrel.Health);
        battle.Run(4);
        Assert.True(barrel.IsDead);
    }

    /// <summary>Its body moves in fixed steps.</summary>
    [Fact]
    public void TheBoardOfATargetFliesOffInEveryFrame()
    {
        using var battle = new TestBattle();
        var (hero, target) = (TestBattle.Hero(battle.Server), battle.Server.World.Scenes.First<AimTargetNetwork>()!);
        var board = battle.Server.World.Scenes.First<AimTargetView>()!.SceneObject.Find("Board")!.GetBelow<MeshRenderer>()!.Transform;
        battle.Server.Run(() => battle.Services.Resolve<IDamageService>().TakeDamage(new DamageSourceDTO(500, DamageType.Range, 1), hero, target, target.FocusPoint));
        battle.Run(0.1);
        // Compares tick by tick, as a single frame without movement must fail; comparing just
        // start and end would hide it.
        for (var tick = 0; tick < 10; tick++)
        {
            var before = board.Position;
            battle.Net.Tick();
            Assert.NotEqual(before, board.Position);
        }
    }

    private static IEnumerable<BarrelNetwork> Barrels(TestGame game) => ((BattleState)game.State!).BattleContainer
        .Resolve<IReadOnlyObjectCollection<uint, ShootingTargetNetwork>>().OfType<BarrelNetwork>().OrderBy(barrel => barrel.NetId);
}
