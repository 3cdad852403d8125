/*
 * Checks how waves of robots are chosen and how spawners behave in a battle. The wave test needs
 * no battle: it sets a level on a BotWaveSource and counts the robots of each wave it gives. The
 * other tests start a spawner through a command sender on the server, let time pass and count the
 * living robots with Robots, using Kill to make room or to see bodies vanish.
 */
namespace Vortane.Tests;

public sealed class BotSpawnerTests
{
    /// <summary>
    /// One config is enough for all robots, because only their number is compared.
    /// </summary>
    private static readonly UnitConfig Robot = new();

    /// <summary>
    /// Each wave is identified by its number of robots. The first has one, two or three, like the number of players;
    /// the second always has four.
    /// </summary>
    [Theory]
    [InlineData("waves repeat, then it is over", 2, 0, false, 1, "1 1 4")]
    [InlineData("never over", 2, 0, true, 1, "1 1 4 1 1 4 1 1")]
    [InlineData("between two levels the lower one counts", 1, 1, false, 4, "2 4")]
    [InlineData("more players than anybody thought of", 1, 1, false, 9, "3 4")]
    [InlineData("below all levels come the hardest", 1, 1, false, 0, "3 4")]
    public void Waves(string why, int firstRepeats, int secondRepeats, bool isEndless, int players, string expected)
    {
        // A repeat count is the total number of times, and 0 still gives one: 2 and 0 make "1 1
        // 4". The levels are listed out of order on purpose of the rows: 4 players get level 3
        // with two robots, 9 get level 5 with three, and 0, below level 1, also get level 5.
        var config = new BotSpawnerConfig
        {
            IsEndless = isEndless,
            Waves = [Wave(firstRepeats, Level(5, 3), Level(1, 1), Level(3, 2)), Wave(secondRepeats, Level(1, 4))],
        };
        var source = new BotWaveSource(config);
        source.SetLevel(players);
        var counts = new List<int>();
        // The limit of 8 ends the loop for an endless source, which would go on giving waves.
        while (counts.Count < 8 && source.MoveNext())
            counts.Add(source.Current.BotConfigs.Count);
        Assert.True(expected == string.Join(' ', counts), $"{why}: {string.Join(' ', counts)}");

        static BotWaveConfigData Wave(int repeats, params BotWaveDdaLevelConfigData[] levels) => new(0, repeats, WaveEndCondition.KillAll, 0, levels);

        static BotWaveDdaLevelConfigData Level(int level, int count) => new(level, Enumerable.Repeat(Robot, count));
    }

    [Fact]
    public void AFallenClockCallsItsApprentices()
    {
        using var battle = new TestBattle(dedicated: true, UnitContent.All);
        var host = battle.Spawn("dummy", new(0, 0, 4));
        var clock = battle.Services.Resolve<IConfigCollection<TotemConfig>>()["time-clock"];
        battle.Server.Run(() => battle.Services.Resolve<ObjectCommandSender<TotemConfig>>().SendInstantiateForUnit(clock, host.Identity, new(6, 0, 6)));
        battle.RunUntil(() => Pickers().Length == 6);
        // The test never strikes the clock; it is dead by itself when its six pickers are there.
        Assert.True(battle.Services.Resolve<IReadOnlyObjectCollection<uint, ITotem>>().Single().State.IsDead);
        var area = Assert.Single(battle.Server.World.Scenes.All<BotSpawnArea>());
        // Kept as an array, because Pickers leaves out the fallen and their bodies have to be
        // followed too.
        var apprentices = Pickers();
        Assert.Equal(6, apprentices.Length);
        Assert.All(apprentices, robot => Assert.InRange(Vector3.Distance(robot.Position, area.Center), 0, 8));

        Kill(battle, apprentices.Take(5));
        battle.Run(10.5);
        // After 10.5 s the five bodies are gone and only the robot that was spared still exists.
        Assert.Equal(apprentices[5..], apprentices.Where(robot => robot.Exists()));
        // The last one falls like the others.
        Kill(battle, apprentices[5..]);
        battle.Run(1);
        // Dead for one second, the robot is still there as a body; it is gone only after the next
        // ten.
        Assert.True(apprentices[5].Exists());
        battle.Run(10);
        Assert.False(apprentices[5].Exists());

        UnitNetwork[] Pickers() => Robots(battle, "picker");
    }

    /// <summary>It lasts as long as the battle, even when there is little to do, and ends with it.</summary>
    [Fact]
    public void OnlySoManyLiveAtOnce()
    {
        using var battle = new TestBattle(content: UnitContent.All);
        battle.Server.Run(() => battle.Services.Resolve<ObjectCommandSender<BotSpawnerConfig>>().SendSpawnOnNearestSpawner(
            battle.Server.World.Content.LoadNow<BotSpawnerConfig>("configs/spawners/crew"), new StaticPositionProvider(default)));
        for (var round = 0; round < 3; round++)
        {
            battle.Run(1);
            Assert.Equal(3, Dummies().Length);
            // Two of three fall in each round, so the next round finds three again only if the
            // spawner has filled both places. The last round leaves places open when the battle
            // ends, and no robot may come for them.
            Kill(battle, Dummies().Take(2));
        }

        battle.Server.LeaveBattle();
        battle.Server.RunUntilScreen<UIMainScreen>();
        battle.Run(1);
        Assert.Empty(battle.Server.World.Scenes.All<UnitNetwork>());

        UnitNetwork[] Dummies() => Robots(battle, "dummy");
    }

    private static UnitNetwork[] Robots(TestBattle battle, string id) =>
        [.. battle.Services.Resolve<IReadOnlyObjectCollection<uint, UnitNetwork>>().Values.Where(unit => unit.UnitNetworkState.Id == id && !unit.IsDestroyedOrDead)];

    private static void Kill(TestBattle battle, IEnumerable<UnitNetwork> robots) => battle.Server.Run(() =>
    {
        // The copy fixes the victims before the first one falls, in case the sequence is a query
        // over living robots.
        foreach (var robot in robots.ToArray())
            robot.UnitNetworkState.Health = 0;
    });
}
