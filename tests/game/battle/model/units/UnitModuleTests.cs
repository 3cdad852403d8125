/*
 * Checks what follows from a change of health on the server: a boss swaps its modules and view for
 * those of another kind, and the fall of the last player is reported. Each test sets `Health`
 * inside `battle.Server.Run`; `Modules` lists the modules a unit currently carries.
 */
namespace Vortane.Tests;

public sealed class UnitModuleTests
{
    /// <summary>The modules of a kind of unit are removed when a boss changes into another kind, whose modules replace them.</summary>
    [Fact]
    public void BossIsDressedAnew()
    {
        using var battle = new TestBattle(dedicated: true, UnitContent.All);
        var client = battle.Join();
        var boss = battle.Spawn("boss", new(0, 0, 4));
        battle.RunUntil(() => TestBattle.On(client, boss)?.View is not null);
        var seen = TestBattle.On(client, boss)!;
        Assert.Equal(["calm server"], Modules<UnitServerModule>(boss));
        Assert.Equal(["calm client"], Modules<UnitClientModule>(seen));
        Assert.Empty(Modules<UnitClientModule>(boss));
        var view = seen.View;

        battle.Server.Run(() => boss.UnitNetworkState.Health = 100);
        battle.Run(0.2);
        Assert.Equal(["angry server"], Modules<UnitServerModule>(boss));
        // The new kind has a server module but none for clients, so the old client module must go
        // without a successor. The view, by contrast, is replaced by another one.
        Assert.Empty(Modules<UnitClientModule>(seen));
        Assert.False(view.Exists());
        Assert.True(seen.View.Exists());
    }

    [Fact]
    public void LastPlayerToFallEndsIt()
    {
        using var battle = new TestBattle(content: UnitContent.All);
        var last = battle.Spawn("dummy", new(0, 0, 4), BattleUnitType.Player);
        battle.Run(0.5);
        var ends = 0;
        battle.Server.Run(() =>
        {
            battle.Services.Resolve<PlayersDieObserver>().AllPlayersDied += () => ends++;
            foreach (var player in battle.Services.Resolve<PlayerCollectionDecorator>().Where(player => player != last))
                player.UnitNetworkState.Health = 0;
            // The checks stand inside the same run, so the event must be raised while health is
            // being set. Reviving the last player and felling him again counts as a second end.
            Assert.Equal(0, ends);
            last.UnitNetworkState.Health = 0;
            Assert.Equal(1, ends);
            last.UnitNetworkState.Health = 10;
            last.UnitNetworkState.Health = 0;
            Assert.Equal(2, ends);
        });
    }

    private static IEnumerable<string> Modules<T>(UnitNetwork unit) where T : SceneComponent =>
        unit.SceneObject.GetAllBelow<T>(inactive: true).Where(module => module.Exists()).Select(module => module.SceneObject.Name);
}
