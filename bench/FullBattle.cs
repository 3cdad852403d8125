using System.Diagnostics;
using Engine;
using Vortane.Core.Battle.Shared.Unit;
using Vortane.Infrastructure;
using Vortane.Tests;

namespace Bench;

/// <summary>
/// A tick in a full battle, of a dedicated server and of a player's host: four players' heroes, and robots that see,
/// think, walk, shoot and strike. No unit can fall, so the number stays the same.
/// </summary>
internal static class FullBattle
{
    private const int Players = 4, Battles = 8, Warm = 900, Ticks = 1800;

    public static IEnumerable<Row> Run()
    {
        var rows = new List<Row>();
        var means = new Dictionary<int, double>();
        foreach (var robots in new[] { 50, 100, 200 })
        {
            var (steps, _, mean, bytes, _) = Measure(robots, dedicated: true);
            means[robots] = mean;
            Console.WriteLine($"{robots} robots: a tick with a fixed step takes {steps[steps.Length / 2]:0.00} ms, 99 % {steps[steps.Length * 99 / 100]:0.00} ms; mean of all {mean:0.00} ms; {bytes / 1024.0 * 60 / Ticks:0} KB allocated a second");
            if (robots == 100)
            {
                rows.Add(new("server's tick with a fixed step, 100 robots", steps[steps.Length / 2], 3, " ms"));
                rows.Add(new("the same, 99th percentile", steps[steps.Length * 99 / 100], 10, " ms"));
            }
        }

        // Both depend on the course of the battle: in a single one they can be a quarter above or below the mean.
        var (sent, memory) = (new double[Battles], new double[Battles]);
        Parallel.For(0, Battles, i =>
        {
            sent[i] = Measure(40, dedicated: true, seed: i + 1).Sent / 1000.0 / Players * 60 / Ticks;
            memory[i] = Measure(40, dedicated: false, seed: i + 1).Bytes / 1024.0 * 60 / Ticks;
        });
        Console.WriteLine($"40 robots, {Battles} battles: {List(sent)} KB/s sent to each client; {List(memory)} KB allocated by a host in a second");
        rows.Add(new("sent to each of 4 clients, with 40 robots, mean", sent.Average(), 20, " KB/s"));
        rows.Add(new("memory that a host allocates in a second, with 40 robots, mean", memory.Average(), 100, " KB"));

        var frames = Measure(40, dedicated: false).All;
        Console.WriteLine($"host with 40 robots: a frame without the drawing takes {frames[Ticks / 2]:0.00} ms, 99 % {frames[Ticks * 99 / 100]:0.00} ms, longest {frames[^1]:0.00} ms");
        rows.Add(new("host's frame without the drawing, 40 robots", frames[Ticks / 2], 4, " ms"));
        rows.Add(new("server's mean tick with 200 robots, compared with 50", means[200] / means[50], 5, " times"));
        return rows;

        static string List(double[] battles) => string.Join(", ", battles.Select(battle => $"{battle:0}"));
    }

    private static (double[] Steps, double[] All, double Mean, long Bytes, long Sent) Measure(int robots, bool dedicated, int seed = 1)
    {
        using var battle = new TestBattle(dedicated, Content("rust-harbour", waves: 3, robots), seed);
        for (var i = dedicated ? 0 : 1; i < Players; i++)
            battle.Join();
        var units = battle.Services.Resolve<IReadOnlyObjectCollection<uint, UnitNetwork>>();
        battle.Net.RunUntil(() => units.Count == robots + Players, ticks: 10_000);
        var server = battle.Server.World;
        // Drawing is only prepared if something listens to this event.
        if (!dedicated)
            server.Drawing += () => { };
        var (steps, all) = (new List<double>(), new double[Ticks]);
        var (bytes, sent, part) = (0L, 0L, 0f);
        for (var tick = -Warm; tick < Ticks; tick++)
        {
            if (tick == 0)
                sent = Sent();
            foreach (var peer in battle.Net.Peers)
            {
                var before = GC.GetAllocatedBytesForCurrentThread();
                var start = Stopwatch.GetTimestamp();
                peer.World.Tick(1 / 60f);
                if (peer.World != server || tick < 0)
                    continue;
                var time = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
                all[tick] = time;
                bytes += GC.GetAllocatedBytesForCurrentThread() - before;
                // Ticks with a fixed step: right after it, nothing of the next one has passed.
                if (server.Clock.StepPart < part)
                    steps.Add(time);
                part = server.Clock.StepPart;
            }

            battle.Net.Wire.Advance(1 / 60f);
            battle.Server.Run(() =>
            {
                foreach (var unit in units.Values)
                {
                    if (unit.UnitNetworkState.Health < unit.UnitNetworkState.MaxHealth / 2)
                        unit.UnitNetworkState.Health = unit.UnitNetworkState.MaxHealth;
                }
            });
        }

        Array.Sort(all);
        return ([.. steps.Order()], all, all.Average(), bytes, Sent() - sent);

        long Sent() => battle.Net.Wire.SentFrom(server.Network.Server.Port);
    }

    /// <summary>The game's content with this many robots at once in each wave of a mission.</summary>
    /// <param name="waves">As many as the campaign has rewards for; no battle gets past the first.</param>
    public static Content Content(string mission, int waves, int robots)
    {
        // One in twenty of each special kind, as these use abilities all the time.
        var few = robots / 20;
        var wave = $$"""
            { "spawners": ["A", "B", "C"], "subwaves": [{ "spawnableGroups": [
              { "spawnable": "configs/units/picker", "count": {{robots / 2}} }, { "spawnable": "configs/units/riveter", "count": {{robots - robots / 2 - few * 4}} },
              { "spawnable": "configs/units/hopper", "count": {{few}} }, { "spawnable": "configs/units/hauler", "count": {{few}} },
              { "spawnable": "configs/units/sweeper", "count": {{few}} }, { "spawnable": "configs/units/welder", "count": {{few}} }] }] }
            """;
        var content = GameContent.Open(new ContentTexts
        {
            ["configs/survival.json"] = """{ "type": "SurvivalModeGlobalConfig", "spawnedEnemiesLimit": 1000 }""",
            // The only mission that the menu offers.
            ["configs/campaign/sequence.json"] = $$"""{ "type": "CampaignSequenceConfig", "missions": ["configs/missions/{{mission}}"] }""",
            [$"configs/waves/{mission}.json"] = $$"""{ "type": "SurvivalModeConfig", "waves": [{{string.Join(", ", Enumerable.Repeat(wave, waves))}}] }""",
        });
        content.ReadsAtOnce = true;
        return content;
    }
}
