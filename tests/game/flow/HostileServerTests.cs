/*
 * Makes a dedicated server send things to a joined player that break the rules: a second welcome,
 * floods of loot, an oversized name. The tests act inside the server's world, let the net run and
 * then look at the player's own world, since that is where the harm would show.
 */
using System.Reflection;

namespace Vortane.Tests;

/// <summary>
/// A server that sends messages that our own servers never send: the player can go on, and the saved progress stays
/// intact.
/// </summary>
public sealed class HostileServerTests : IDisposable
{
    private readonly TestBattle _battle = new(dedicated: true, UnitContent.All);

    public void Dispose() => _battle.Dispose();

    [Fact]
    public void SecondWelcomeChangesNothing()
    {
        var player = _battle.Join();
        var hero = TestBattle.Hero(player);
        // Names another mission than the running one, so a client that obeyed would change its
        // scene.
        _battle.Server.Run(() => _battle.Server.World.Network.Server.Peers[0].Send(new AuthResponse(ClientConnectionResult.Successful, "pier-seven")));
        _battle.Run(2);
        Assert.Equal("rust-harbour", player.World.Scenes.Active!.Name);
        Assert.True(player.IsPlaying && hero.Exists());
    }

    [Theory]
    [InlineData("all at once", 40_000, 1, 0)]
    [InlineData("one by one", 1, 300, 50)]
    public void NobodyIsBuriedInThings(string why, int count, int times, int granted)
    {
        var player = _battle.Join();
        var equipment = player.World.Container.Resolve<EquipmentService>();
        // The pieces are counted before any loot exists, so only the difference matters below.
        var (hero, before) = (TestBattle.Hero(player).NetId, equipment.GetAll().Count());
        var robot = _battle.Spawn("hauler", new(0, 0, 9));
        var loots = _battle.Services.Resolve<LootFactory>();
        _battle.Server.Run(() =>
        {
            for (var i = 0; i < times; i++)
            {
                var loot = loots.Create(new(new LootItemData("dockhand", EntityKind.Equipment, count, EntityRarity.Common), count), robot, _battle.Services.Resolve<IReadOnlyObjectCollection<uint, UnitNetwork>>()[hero], Vector3.Zero);
                _battle.Server.World.Network.Server.Spawn(loot.Identity);
                // Naming the collector after the spawn gives the loot to the hero without his
                // walking to it.
                loot.State.CollectorNetId = hero;
            }
        });
        _battle.Run(3);
        Assert.True(equipment.GetAll().Count() - before == granted, why);
    }

    [Fact]
    public void LongNameIsCut()
    {
        var player = _battle.Join();
        var robot = _battle.Spawn("hauler", new(0, 0, 9));
        // The field is private, so it is reached by reflection and the long name is set on the
        // SyncVar directly, past whatever the state's own members would do with it.
        var name = typeof(UnitNetworkState).GetField("_playerName", BindingFlags.Instance | BindingFlags.NonPublic)!.GetValue(robot.UnitNetworkState);
        _battle.Server.Run(() => ((SyncVar<string?>)name!).SetSilently(new string('m', 65_000)));
        _battle.RunUntil(() => TestBattle.On(player, robot) is { UnitNetworkState.PlayerName: "mmmmmmmmmmmmmmmmmmmmmmmmmmmmmm" });
    }
}
