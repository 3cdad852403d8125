/*
 * Plays whole battles to prove that leaving one removes what abilities have made. One test counts
 * the transforms of host and client after they have left a first battle, fills a second battle
 * with ability objects, leaves it the same way and expects the same two counts. The other leaves
 * while a robot is aiming at the hero, and passes once the host reaches the main screen.
 */
namespace Vortane.Tests;

public sealed class EndOfBattleTests
{
    /// <summary>All objects that abilities have created go with the battle, on the host and on joined players.</summary>
    [Fact]
    public void NothingOutlivesTheBattle()
    {
        using var battle = new TestBattle(content: UnitContent.All);
        var (host, client) = (battle.Server, battle.Join());
        Leave(host, client);
        // The first battle is left before counting, so whatever stays loaded after a battle is
        // already in both numbers and doesn't look like a leftover.
        var before = (Count(host), Count(client));

        host.Host();
        host.RunUntil(() => host.IsPlaying);
        client.Join();
        client.RunUntil(() => client.IsPlaying);
        var robot = battle.Spawn("hauler", new(0, 0, 9));
        var hero = TestBattle.Hero(host);
        host.Run(() =>
        {
            Make<MineConfig>("dust-mine", new(8, 0, 8));
            Make<TotemConfig>("signal-lamp", new(6, 0, 8));
            Make<UnitEffectsAreaConfig>("tea-break", new(4, 0, 8));
            Make<RocketStrikeConfig>("express-delivery", default);
            Make<ChainLightningConfig>("loose-cable", default);
            Put<ITrap>("battle/traps/seal");
            Put<IShield>("battle/shields/roller-door");
            Put<ILinkSpawner>("battle/links/buddy-line");
            Put<IWaveSpawner>("battle/waves/foghorn");
            battle.Services.Resolve<IDamageService>().KillInstantly(hero, robot);
        });
        battle.Run(0.3);
        // These two checks prove that objects have reached the client; without them the counts
        // would also match if nothing had been created.
        Assert.NotEmpty(client.World.Scenes.All<Mine>());
        Assert.NotEmpty(client.World.Scenes.All<Loot>());
        Leave(host, client);
        Assert.Equal(before, (Count(host), Count(client)));

        void Make<T>(string id, Vector3 place) where T : class, IConfig =>
            battle.Services.Resolve<ObjectCommandSender<T>>().SendInstantiateForUnit(battle.Services.Resolve<IConfigCollection<T>>()[id], hero.Identity, place);

        void Put<T>(string template) where T : class =>
            battle.Services.Resolve<ObjectCommandSender<T>>().SendInstantiateForUnit(host.World.Content.LoadNow<SceneObject>(template).Get<T>()!, hero.Identity, hero.Position);
    }

    /// <summary>The pointer of an aiming robot is removed when the pools of the battle no longer exist.</summary>
    [Fact]
    public void WhoIsAimedAtMayLeave()
    {
        using var battle = new TestBattle(content: UnitContent.All);
        var hero = TestBattle.Hero(battle.Server);
        var surveyor = battle.Spawn("surveyor", hero.Position + Vector3.UnitZ * 8);
        battle.Run(0.2);
        battle.Server.Run(() =>
        {
            surveyor.UnitNetworkInput.SetAimDirection(hero.FocusPoint - surveyor.ShootPoint);
            surveyor.UnitNetworkInput.SetShooting(true);
        });
        // Leaving before the pointer exists would test nothing.
        battle.RunUntil(() => battle.Services.Resolve<UIPointerTargetTransformCollection>().Any());
        battle.Server.LeaveBattle();
        battle.Server.RunUntilScreen<UIMainScreen>();
    }

    private static void Leave(TestGame host, TestGame client)
    {
        foreach (var game in new[] { client, host })
        {
            game.LeaveBattle();
            game.RunUntilScreen<UIMainScreen>();
        }
    }

    /// <summary>
    /// Inactive objects count too, so a pooled copy that is only switched off shows up as a
    /// leftover.
    /// </summary>
    private static int Count(TestGame game) => game.World.Scenes.All<Transform>(inactive: true).Count;
}
