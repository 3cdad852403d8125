using System.Diagnostics;
using System.Text;
using System.Text.Json;
using Engine;

namespace Bench;

/// <summary>
/// Reads 2,000 content files, configurations that refer to each other and templates of eight objects, beside reading the
/// same files and passing over them with the JSON reader alone.
/// </summary>
public static class ContentReading
{
    private const int Files = 2000;
    private const int Rounds = 60;

    public static void Run()
    {
        var folder = Directory.CreateTempSubdirectory("vortane-bench-").FullName;
        try
        {
            for (var i = 0; i < Files; i++)
                File.WriteAllText(Path.Combine(folder, $"{NameOf(i)}.json"), i % 5 == 0 ? Template(i) : Config(i));
            Console.WriteLine($"{Files} files of {new DirectoryInfo(folder).GetFiles().Average(file => file.Length):F0} bytes");
            var (alone, content) = (double.MaxValue, double.MaxValue);
            for (var round = 0; round < Rounds; round++)
            {
                GC.Collect();
                var oneAlone = Measure(() => Scan(folder));
                GC.Collect();
                var oneContent = Measure(() => new Content(folder, typeof(ContentReading).Assembly).LoadLabel<object>("/*").Wait());
                (alone, content) = (Math.Min(alone, oneAlone), Math.Min(content, oneContent));
                if (round is 0 or Rounds - 1)
                    Console.WriteLine($"{(round == 0 ? "cold" : "best"),8}: JSON reader alone {alone,6:F1} ms, content {content,6:F1} ms, ratio {content / alone:F2}");
            }
        }
        finally
        {
            Directory.Delete(folder, true);
        }
    }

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
            var reader = new Utf8JsonReader(File.ReadAllBytes(path), new JsonReaderOptions { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true });
            while (reader.Read()) { }
        }
    }

    private static string NameOf(int i) => i % 5 == 0 ? $"template{i}" : $"config{i}";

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

        return $$"""{ "components": [{ "type": "BenchPart", "config": "config{{i + 1}}", "next": "#Part3:BenchPart" }], "children": [{{children}}] }""";
    }
}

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

public sealed class BenchPart : SceneComponent
{
    [Authored] public BenchConfig Config = null!;
    [Authored] public float Strength;
    [Authored] public BenchPart? Next;
}
