/*
 * Measures the time and the allocated memory of single frames in the gallery's crowd scene. Run
 * builds the scene once, then moves the units, changes images and texts and ticks the world in
 * each round. The rounds before frame 0 only warm up the code, and the rest are sorted to give the
 * rows that are returned.
 */
using System.Diagnostics;
using Engine;
using Gallery;

namespace Bench;

/// <summary>
/// A frame of a full battle without the drawing, on the gallery's crowd page: all units walk and are animated,
/// particles fly, and 20 elements of the interface change.
/// </summary>
internal static class BattleFrame
{
    private const int Warm = 600, Frames = 1200, Changes = 10;

    public static IEnumerable<Row> Run()
    {
        using var world = new World(new WorldSettings { Content = GalleryContent.Open() });
        // Drawing is only prepared if something listens to this event.
        world.Drawing += () => { };
        using var entered = world.Enter();
        var (stage, screen) = (new SceneObject(world, "Stage"), new SceneObject(world, "Screen", null, new UiRect()));
        screen.Add<Canvas>();
        new CrowdPage().Show(stage, (UiRect)screen.Transform);
        var (units, particles) = (stage.GetAllBelow<Animator>(), stage.GetAllBelow<ParticleSystem>());
        var (images, texts) = (screen.GetAllBelow<Image>(), screen.GetAllBelow<Text>());
        // Made in advance, so that creating the texts isn't counted as memory of the frame.
        var words = Enumerable.Range(0, 100).Select(i => $"{i}").ToArray();
        var (times, bytes) = (new double[Frames], new long[Frames]);
        for (var frame = -Warm; frame < Frames; frame++)
        {
            // Counts only the memory that this thread allocates.
            var before = GC.GetAllocatedBytesForCurrentThread();
            var start = Stopwatch.GetTimestamp();
            foreach (var unit in units)
                unit.Transform.Position += unit.Transform.Forward * 0.01f;
            var step = (frame + Warm) % words.Length;
            for (var i = 0; i < Changes; i++)
            {
                // Spreads the changes evenly: of 40 images, those at 0, 4, 8 and so on up to 36
                // change.
                images[i * images.Count / Changes].Fill = step / 100f;
                texts[i * texts.Count / Changes].Content = words[step];
            }

            world.Tick(1 / 60f);
            if (frame >= 0)
                (times[frame], bytes[frame]) = (Stopwatch.GetElapsedTime(start).TotalMilliseconds, GC.GetAllocatedBytesForCurrentThread() - before);
        }

        // Each array is sorted by itself, so an index no longer means the same frame in both. Of
        // 1200 values, index 600 is the median and 1188 the 99 % mark.
        Array.Sort(times);
        Array.Sort(bytes);
        Console.WriteLine($"{units.Count} units, {particles.Sum(system => system.Particles.Length)} particles, {images.Count + texts.Count} elements: " +
            $"median {times[Frames / 2]:0.00} ms, 99 % {times[Frames * 99 / 100]:0.00} ms, at most {bytes[^1]} bytes");
        return [new("frame of a battle without the drawing", times[Frames / 2], 3, " ms"), new("memory that the frame allocates", bytes[Frames / 2], 0, " bytes")];
    }
}
