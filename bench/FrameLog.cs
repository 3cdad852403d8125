/*
 * Collects the part times of each frame from a FrameWatch and prints them by scene. Begin opens a
 * scene, the watch's Ended event adds one array to the newest scene, and Print reads them back.
 * Frames that end before the first Begin are dropped.
 */
using Engine.Desktop;

namespace Bench;

/// <summary>The times of a window's frames, scene by scene.</summary>
internal sealed class FrameLog
{
    private readonly FrameWatch _watch;
    private readonly List<(string Name, List<double[]> Frames)> _scenes = [];

    public FrameLog(FrameWatch watch)
    {
        _watch = watch;
        watch.Ended += () =>
        {
            if (_scenes.Count > 0)
                _scenes[^1].Frames.Add([.. Enum.GetValues<FramePart>().Select(part => watch[part])]);
        };
    }

    /// <param name="isExact">See <see cref="FrameWatch.IsExact"/>.</param>
    public void Begin(string scene, bool isExact = false)
    {
        _watch.IsExact = isExact;
        _scenes.Add((scene, []));
    }

    /// <summary>The frame times of a scene in milliseconds, the shortest first.</summary>
    public double[] Of(string scene) => [.. _scenes.Find(each => each.Name == scene).Frames.Select(frame => frame.Sum()).Order()];

    public void Print()
    {
        foreach (var (name, frames) in _scenes)
        {
            var times = Of(name);
            // Needs at least one frame. Of 200 sorted times, places 100 and 198 are printed; 200
            // frames in 4000 ms make 50 a second.
            Console.WriteLine($"{name}: {times.Length} frames, {times.Length / times.Sum() * 1000:0} a second; median {times[times.Length / 2]:0.0} ms, 99 % {times[times.Length * 99 / 100]:0.0} ms");
            Console.WriteLine($"  average {Parts([.. Enumerable.Range(0, frames[0].Length).Select(part => frames.Average(frame => frame[part]))])}");
            foreach (var (index, frame) in frames.Index().OrderByDescending(frame => frame.Item.Sum()).Take(3))
                Console.WriteLine($"  frame {index}: {Parts(frame)}");
        }
    }

    /// <summary>
    /// A place in the array is cast back to the enum, so the names are right only while the values
    /// of FramePart count up from 0 without gaps.
    /// </summary>
    private static string Parts(double[] frame) => $"{frame.Sum():0.0} ms: {string.Join(", ", frame.Select((time, part) => $"{(FramePart)part} {time:0.0}".ToLowerInvariant()))}";
}
