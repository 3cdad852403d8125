/*
 * Compares three loads on one interface: no change, a few changed elements and moving units. Run
 * builds the panels and the units once, and Measure ticks the same world for each load, so what an
 * earlier load has changed stays for the next. The first measurement shows the cost of a tick
 * itself, with which the other two can be compared. The results are only printed.
 */
using System.Diagnostics;
using System.Numerics;
using Engine;

namespace Bench;

/// <summary>What a frame of the interface costs before it is drawn: 150 elements, 20 of which change, and bars over 100 moving units.</summary>
internal static class BattleHud
{
    private const int Frames = 2000;

    public static void Run()
    {
        var world = new World();
        world.Drawing += () => { };
        using var entered = world.Enter();
        var root = new SceneObject(world, "Hud", null, new UiRect());
        root.Add<Canvas>();
        var screen = (UiRect)root.Transform;
        var (bars, texts) = (new List<Image>(), new List<Text>());
        // Ten panels with 9 bars and 5 texts each make 150 elements.
        for (var i = 0; i < 10; i++)
        {
            var panel = screen.AddPanel("card");
            for (var j = 0; j < 9; j++)
                bars.Add(panel.Rect.AddPanel("bar"));
            for (var j = 0; j < 5; j++)
                texts.Add(panel.Rect.AddText("100 of 1000"));
        }

        var units = Enumerable.Range(0, 100).Select(_ => NewUnit(world)).ToList();
        var words = Enumerable.Range(0, 100).Select(i => $"{i} of 1000").ToArray();
        Measure("nothing changes", _ => { });
        Measure("20 elements change", frame =>
        {
            for (var i = 0; i < 10; i++)
            {
                // The first bar and the first text of each panel change, so every panel is
                // touched: 10 bars and 10 texts.
                bars[i * 9].Fill = (frame % 100 + 1) / 100f;
                texts[i * 5].Content = words[frame % 100];
            }
        });
        Measure("100 units with bars move", frame =>
        {
            foreach (var unit in units)
                unit.Position = new Vector3(frame % 50, 0, 0);
        });

        void Measure(string what, Action<int> change)
        {
            var (start, bytes) = (0L, 0L);
            // The first 2000 frames warm up the code. The clock and the memory count are read at
            // frame 0, and the totals are divided by the other 2000.
            for (var frame = -Frames; frame < Frames; frame++)
            {
                if (frame == 0)
                    (start, bytes) = (Stopwatch.GetTimestamp(), GC.GetAllocatedBytesForCurrentThread());
                // Shifted to start at 0, because the loads use the frame with % for indexes, which
                // must not be negative.
                change(frame + Frames);
                // No time passes in the world, so the cost comes from the changes and not from
                // animation.
                world.Tick(0);
            }

            Console.WriteLine($"{what}: {Stopwatch.GetElapsedTime(start).TotalMicroseconds / Frames:0} µs, {(GC.GetAllocatedBytesForCurrentThread() - bytes) / Frames} bytes a frame");
        }
    }

    /// <summary>
    /// Builds a unit whose bar has a canvas of its own in the world, and returns the transform that
    /// the benchmark moves.
    /// </summary>
    private static Transform NewUnit(World world)
    {
        var unit = new SceneObject(world, "Unit");
        var bar = new SceneObject(world, "Bar", unit, new UiRect());
        bar.Add<Canvas>().Mode = CanvasMode.World;
        var rect = (UiRect)bar.Transform;
        rect.SizeDelta = new Vector2(100, 20);
        rect.AddPanel("barBack");
        rect.AddPanel("bar").Fill = 0.4f;
        rect.AddText("Bandit", "small");
        return unit.Transform;
    }
}
