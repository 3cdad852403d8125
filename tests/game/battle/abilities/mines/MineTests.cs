/*
 * Follows mines from planting to removal on the server and on its clients. Plant sends the
 * creation command on the server and returns the server's mine, while On and All look into the
 * battle container of one game to see what has arrived there. The tests let battle time pass
 * between the two, because a client gets its copy only after the network has run. Bursts are
 * forced through the mine's impact state, or come from a unit nearby or from the end of its time.
 */
namespace Vortane.Tests;

public sealed class MineTests
{
    /// <summary>All players see it where it was placed, and once it has exploded it is gone for all of them.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void EverybodySeesAMineUntilItBursts(bool dedicated)
    {
        using var battle = new TestBattle(dedicated, UnitContent.All);
        var client = battle.Join();
        var host = battle.Spawn("dummy", new(0, 0, 4));
        var mine = Plant(battle, "dust-mine", host, new(8, 0, 8));
        battle.RunUntil(() => On(client) is { State.Config.Id: "dust-mine" });
        Assert.True(On(client)!.SceneObject!.Transform.Position.Near(new(8, 0, 8)));
        Assert.Equal(host.NetId, On(client)!.State.HostUnitId);
        // A player who joins after the planting must get the mine too.
        Assert.NotNull(On(battle.Join()));

        // The scene object is kept now, because On finds no mine any more once the client has
        // removed it.
        var seen = On(client)!.SceneObject!;
        battle.Server.Run(() => mine.ImpactState.CastStarted.Invoke("burst"));
        Assert.Empty(battle.Services.Resolve<IReadOnlyObjectCollection<uint, IMine>>());
        // The server has already dropped the mine, but the client has had no time to hear of it
        // and still shows its copy.
        Assert.True(seen.Active);
        battle.Run(3);
        Assert.False(seen.Active);
        Assert.Null(On(client));
    }

    /// <summary>It waits for 20 seconds, which each machine counts a little differently.</summary>
    [Fact]
    public void EverybodySeesAMineAsLongAsItCanBurst()
    {
        using var battle = new TestBattle(content: UnitContent.All);
        var client = battle.Join();
        Plant(battle, "dust-mine", battle.Spawn("dummy", new(0, 0, 4)), new(8, 0, 8));
        // The server is stepped alone first, so that its clock and the client's do not agree when
        // the mine's time runs out.
        battle.Net.StepAlone(battle.Server.Peer, 240);
        // The mine must still stand after 20.5 seconds and be gone one second later, on both
        // sides.
        battle.Run(20.5);
        Assert.All([battle.Server, client], game => Assert.True(On(game)!.SceneObject!.Active));
        battle.Run(1);
        Assert.All([battle.Server, client], game => Assert.Null(On(game)));
    }

    /// <summary>It bursts at once, before a client has its copy. Players who join a little later see its remains.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void EverybodySeesAndHearsAMineBurstThatIsPlantedOnAHero(bool dedicated)
    {
        using var battle = new TestBattle(dedicated, UnitContent.All);
        var client = battle.Join();
        var hero = battle.Spawn("dummy", new(0, 0, 4), BattleUnitType.Player);
        battle.Run(0.5);
        // The bursts come 0.2 seconds apart and the remains stay longer than that, so the number
        // of views grows from 1 to 3.
        foreach (var count in new[] { 1, 2, 3 })
        {
            Plant(battle, "dust-mine", hero, hero.Position);
            battle.Run(0.2);
            // A dedicated server is left out and only the client is checked; a hosting server must
            // show the bursts as well.
            Assert.All(dedicated ? [client] : new[] { client, battle.Server }, game => AssertBursts(count, game));
        }

        AssertBursts(3, battle.Join());
        battle.Run(2);
        Assert.Empty(client.World.Scenes.All<MineView>());

        // For each view the model must be hidden while the burst effect is active and its sound is
        // playing.
        static void AssertBursts(int count, TestGame game) =>
            Assert.Equal(Enumerable.Repeat((false, true, true), count), game.World.Scenes.All<MineView>()
                .Select(mine => (mine.Model.Active, mine.DestroyVfx.Active, mine.DestroyVfx.Get<SoundSource>() is { IsPlaying: true })));
    }

    /// <summary>
    /// The second mine of the same unit comes after the pause. After 0.5 seconds both stand, after
    /// 1.5 seconds the first has gone.
    /// </summary>
    [Theory]
    [InlineData("planted together", 0.5, 2)]
    [InlineData("the older one goes", 1.5, 1)]
    public void OnlyTheLastMinesOfAUnitStand(string why, double pause, int left)
    {
        using var battle = new TestBattle(dedicated: true, UnitContent.All);
        var client = battle.Join();
        var (one, other) = (battle.Spawn("dummy", new(0, 0, 4)), battle.Spawn("dummy", new(2, 0, 4)));
        Plant(battle, "dust-mine", one, new(8, 0, 8));
        Plant(battle, "dust-mine", other, new(-8, 0, 8));
        battle.Run(pause);
        Plant(battle, "dust-mine", one, new(8, 0, -8));
        battle.Run(0.5);
        Assert.All([battle.Services, ((BattleState)client.State!).BattleContainer], side =>
            Assert.True(left == side.Resolve<IReadOnlyObjectCollection<uint, IMine>>().Count(mine => mine.State.HostUnitId == one.NetId), why));
        // The mine of the other unit is the one more: it must not count towards the limit of the
        // first.
        Assert.Equal(left + 1, battle.Services.Resolve<IReadOnlyObjectCollection<uint, IMine>>().Count);
    }

    /// <summary>Both sides take their copies from pools, the client a little later.</summary>
    [Fact]
    public void AnotherMineMayTakeTheCopyOfOneThatHasBurst()
    {
        using var battle = new TestBattle(dedicated: true, UnitContent.All);
        var client = battle.Join();
        var host = battle.Spawn("dummy", new(0, 0, 4));
        // The waits grow from 0.1 to 1.35 seconds, so a new mine is planted at different moments
        // of the clean-up of earlier ones. A late clean-up that hit a reused copy would hide the
        // new mine.
        for (var i = 0; i < 6; i++)
        {
            var place = new Vector3(8, 0, 4 + i);
            var mine = Plant(battle, "dust-mine", host, place);
            battle.Run(0.1 + i * 0.25);
            Assert.Contains(All(client), seen => seen.SceneObject!.Active && seen.SceneObject.Transform.Position.Near(place));
            battle.Server.Run(() => mine.ImpactState.CastStarted.Invoke("burst"));
        }

        battle.Run(3);
        Assert.Null(On(client));
        // Pooled copies may remain in the scene, so the test asks whether one is active and not
        // whether one exists.
        Assert.DoesNotContain(client.World.Scenes.All<Mine>(), mine => mine.SceneObject.ActiveInScene);
    }

    [Fact]
    public void NothingIsBuiltInGates()
    {
        using var battle = new TestBattle(dedicated: true, UnitContent.All);
        battle.Server.Run(() =>
        {
            var gate = battle.Server.World.Scenes.All<SurvivalWaveSpawner>()[0].Transform.Position;
            Assert.False(PositionHelper.IsValidToSpawn(gate, EntityType.Mine));
            // The step of 3 goes from the gate towards the origin of the world, where building is
            // allowed again.
            Assert.True(PositionHelper.IsValidToSpawn(gate + Vector3.Normalize(-gate) * 3, EntityType.Mine));
        });
    }

    /// <summary>
    /// Relies on the command creating the mine before Run returns, and on the collection listing
    /// the newest one last.
    /// </summary>
    private static Mine Plant(TestBattle battle, string id, UnitNetwork host, Vector3 place)
    {
        battle.Server.Run(() => battle.Services.Resolve<ObjectCommandSender<MineConfig>>()
            .SendInstantiateForUnit(battle.Services.Resolve<IConfigCollection<MineConfig>>()[id], host.Identity, place));
        return (Mine)battle.Services.Resolve<IReadOnlyObjectCollection<uint, IMine>>().Last();
    }

    private static IMine? On(TestGame game) => All(game).FirstOrDefault();

    private static IReadOnlyObjectCollection<uint, IMine> All(TestGame game) =>
        ((BattleState)game.State!).BattleContainer.Resolve<IReadOnlyObjectCollection<uint, IMine>>();
}
