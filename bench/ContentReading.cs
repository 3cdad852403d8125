/*
 * Measures how much longer the content system takes for a folder of files than a bare JSON reader.
 * Run writes the files and starts one process after another, each of which measures both ways in
 * ReadOnce and prints four numbers. RunOnce reads these back, and Run takes the median of each
 * over the processes. The row that is returned is a ratio, so it depends less on the speed of the
 * computer than the times do.
 */
using System.Diagnostics;
using System.Text;
using System.Text.Json;
using Engine;
using Gallery;
using Vortane.Core;

namespace Bench;

/// <summary>
/// Reads 2,000 content files, configurations that refer to each other and templates of eight objects, and compares it
/// with only parsing the same files as JSON. Players read them once, soon after the start, when little code has been
/// optimised; so each time is measured in a new process.
/// </summary>
internal static class ContentReading
{
    /// <summary>
    /// The first argument of the other process, followed by the folder; it has to lead to ReadOnce.
    /// </summary>
    public const string Once = "content-once";

    private const int Files = 2000;
    /// <summary>
    /// Odd, so that the median is a real middle value: index 5 of 11.
    /// </summary>
    private const int Processes = 11;

    public static IEnumerable<Row> Run()
    {
        var folder = Directory.CreateTempSubdirectory("vortane-bench-");
        try
        {
            // Each fifth file is a template, which makes 400 templates and 1600 configurations.
            for (var i = 0; i < Files; i++)
                File.WriteAllText(Path.Combine(folder.FullName, $"{NameOf(i)}.json"), i % 5 == 0 ? Template(i) : Config(i));
            var times = Enumerable.Range(0, Processes).Select(_ => RunOnce(folder.FullName)).ToArray();
            var (alone, content) = (Median(times, 0), Median(times, 1));
            Console.WriteLine($"{Files} files of {folder.GetFiles().Average(file => file.Length):0} bytes: JSON reader alone {alone:0.0} ms, content {content:0.0} ms; " +
                $"once warm {Median(times, 2):0.0} and {Median(times, 3):0.0} ms");
            return [new("first reading of 2,000 content files, compared with only parsing them", content / alone, 3, " times")];
        }
        finally
        {
            folder.Delete(true);
        }
    }

    /// <summary>Runs in the other process.</summary>
    public static void ReadOnce(string folder)
    {
        // By then, every start has read this much.
        GameWorld.OpenContent(GalleryContent.Folder).LoadNow<SceneAsset>(GameWorld.ProjectScene);
        var (alone, content) = (new List<double>(), new List<double>());
        // Round 0 is the first reading, which the benchmark is about. The fastest of all 12 shows
        // the speed once the code is warm.
        for (var round = 0; round < 12; round++)
        {
            // Collected before each measurement, so that garbage of the one before isn't charged
            // to it.
            GC.Collect();
            alone.Add(Measure(() => Scan(folder)));
            GC.Collect();
            // A new Content for each round, so that it doesn't begin with assets that the last one
            // has loaded.
            content.Add(Measure(() => new Content(folder, typeof(ContentReading).Assembly).LoadLabel<object>("/*").Wait()));
        }

        // The order is a contract with Run, which picks the numbers by index: first and fastest
        // time alone are 0 and 2, those of the content 1 and 3. Nothing else may be printed, or
        // RunOnce can't parse it.
        Console.WriteLine($"{alone[0]} {content[0]} {alone.Min()} {content.Min()}");
    }

    private static double[] RunOnce(string folder)
    {
        using var process = Process.Start(new ProcessStartInfo("dotnet", [typeof(ContentReading).Assembly.Location, Once, folder]) { RedirectStandardOutput = true })!;
        // ReadToEnd returns when the process has closed its output. The line break after the last
        // number is accepted by double.Parse.
        return [.. process.StandardOutput.ReadToEnd().Split(' ').Select(double.Parse)];
    }

    private static double Median(double[][] times, int which) => times.Select(all => all[which]).Order().ElementAt(times.Length / 2);

    private static double Measure(Action action)
    {
        var start = Stopwatch.GetTimestamp();
        action();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    private static void Scan(string folder)
    {
        foreach (var path in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories))
        {
            // The generated files contain a comment and trailing commas, which the reader refuses
            // by default.
            var reader = new Utf8JsonReader(File.ReadAllBytes(path), new JsonReaderOptions { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true });
            while (reader.Read()) { }
        }
    }

    private static string NameOf(int i) => i % 5 == 0 ? $"template{i}" : $"config{i}";

    /// <summary>
    /// Refers to the template of its group of five and to the first configuration after it: config7
    /// names template5 and config6. As template5 names config6 too, and config6 names template5,
    /// the references form circles.
    /// </summary>
    private static string Config(int i)
    {
        var levels = new StringBuilder();
        for (var level = 0; level < 8; level++)
            levels.Append($$"""{ "health": {{100 + level * 12.5}}, "price": {{level * 50}}, "title": "Level {{level}}" },""");
        return $$"""
            {
              "type": "BenchConfig", // one unit of the benchmark
              "id": "BenchConfig_{{i:D8}}", "title": "Units/Bench/{{i}}", "health": 120.5, "speed": 3.25, "count": {{i}},
              "isBoss": {{(i % 2 == 0 ? "true" : "false")}}, "kind": "Second", "color": "#FF8800", "offset": [0, 1.5, 0], "range": [2, 7.5],
              "view": "template{{i - i % 5}}", "rival": "{{NameOf(i - i % 5 + 1)}}",
              "levels": [{{levels}}]
            }
            """;
    }

    /// <summary>
    /// A root and seven children make the eight objects. The configuration i + 1 always exists, as
    /// the last template is 1995.
    /// </summary>
    private static string Template(int i)
    {
        var children = new StringBuilder();
        for (var child = 0; child < 7; child++)
        {
            children.Append($$"""
                { "name": "Part{{child}}", "layer": 21, "position": [0, {{child}}, 0.5], "rotation": [0, 90, 0],
                  "components": [{ "type": "MeshRenderer", "sortingOrder": {{child}} }, { "type": "BenchPart", "config": "config{{i + 1}}", "strength": 4.5 }] },
                """);
        }

        // The root's part refers to a part within the same template, on its child Part3.
        return $$"""{ "components": [{ "type": "BenchPart", "config": "config{{i + 1}}", "next": "#Part3:BenchPart" }], "children": [{{children}}] }""";
    }
}

/// <summary>
/// The fields match the keys that Config writes, so a change to one needs the same in the other.
/// </summary>
public sealed class BenchConfig : Asset
{
    [Authored] public string Id = null!;
    [Authored] public string Title = "";
    [Authored] public float Health;
    [Authored] public float Speed;
    [Authored] public int Count;
    [Authored] public bool IsBoss;
    [Authored] public Form Kind;
    [Authored] public Color Color;
    [Authored] public Vector3 Offset;
    [Authored] public Vector2 Range;
    [Authored] public BenchPart View = null!;
    [Authored] public BenchConfig? Rival;
    [Authored] public List<Level> Levels = [];

    public enum Form
    {
        First,
        Second,
    }

    public sealed class Level
    {
        [Authored] public float Health;
        [Authored] public int Price;
        [Authored] public string Title = "";
    }
}

/// <summary>
/// Stands on the root and on each child of a template. Only the root sets Next, and only the
/// children set Strength.
/// </summary>
public sealed class BenchPart : SceneComponent
{
    [Authored] public BenchConfig Config = null!;
    [Authored] public float Strength;
    [Authored] public BenchPart? Next;
}
