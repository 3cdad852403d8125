/*
 * Measures how long the container takes to copy a large unit template. Run first warms the world
 * up with copies of another unit, then builds the template and has CopyWave time 30 waves of 100
 * copies, with a tick of the world after each wave. The median of the first wave becomes the
 * reported row, while the first copy and the last wave are only printed. The component classes at
 * the end give the template different kinds of content to copy: references, lists, an event,
 * nested records and an injected service.
 */
using System.Diagnostics;
using Engine;
using Gallery;

namespace Bench;

/// <summary>
/// Copies a unit's template, 40 objects with 120 components, 4 of them colliders, through the container, as at the
/// start of a wave.
/// </summary>
internal static class TemplateCopying
{
    private const int Wave = 100;
    private const int Waves = 30;

    public static IEnumerable<Row> Run()
    {
        using var world = new World(new WorldSettings { Content = GalleryContent.Open() });
        using var entered = world.Enter();
        // Before the first wave, players have come through the menu and into the battle, where everything is a copy.
        for (var i = 0; i < 600; i++)
        {
            world.Container.Copy(world.Content.LoadNow<SceneObject>("characters/bots/riveter")).Destroy();
            world.Tick(1 / 60f);
        }

        // BenchClient has this service injected, so it is bound before the template is made and
        // copied.
        world.Container.Bind<BenchService>().ToSelf().Single();
        var template = MakeTemplate();
        var waves = new double[Waves][];
        for (var i = 0; i < Waves; i++)
        {
            waves[i] = CopyWave(world, template);
            world.Tick(1 / 60f);
        }

        // Index 50 of 100 sorted times is the upper of the two middle values, so a single slow
        // copy, such as the very first, hardly moves the result.
        var (first, last) = (waves[0].Order().ElementAt(Wave / 2), waves[^1].Order().ElementAt(Wave / 2));
        Console.WriteLine($"{template.GetAllBelow<Transform>().Count} objects, {template.GetAllBelow<SceneComponent>().Count(component => component is not Transform)} components: " +
            $"the first copy {waves[0][0]:0.0} ms, the others of the first wave {first:0.000} ms, later {last:0.000} ms");
        return [new("copy of a template of 40 objects and 120 components, in the first wave", first, 0.2, " ms")];
    }

    private static double[] CopyWave(World world, SceneObject template)
    {
        var copies = new SceneObject[Wave];
        var times = new double[Wave];
        for (var i = 0; i < Wave; i++)
        {
            var start = Stopwatch.GetTimestamp();
            copies[i] = world.Container.Copy(template);
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }

        // The copies are kept until here so that destroying them stays out of the measured times.
        foreach (var copy in copies)
            copy.Destroy();
        return times;
    }

    private static SceneObject MakeTemplate()
    {
        var root = SceneObject.Template("Unit");
        var all = new List<SceneObject> { root };
        // Each object gets up to three children: parts 1 to 3 hang below the root, parts 4 to 6
        // below part 1, and part 39 below part 12, as 38 / 3 = 12.
        while (all.Count < 40)
            all.Add(SceneObject.Template($"Part{all.Count}", all[(all.Count - 1) / 3]));
        // This needs the complete list, because a motor can point to a later object: part 0 points
        // to part 7, and part 39 wraps round to part 6.
        foreach (var (i, part) in all.Index())
        {
            if (i < 4)
                part.Add<CapsuleCollider>();
            else
                part.Add<MeshRenderer>();
            part.Add<BenchMotor>().Point(all[(i + 7) % all.Count]);
            // Indexes 0, 4 and so on up to 36 get a client, the other 30 objects a health. With
            // the motor and the collider or renderer, that makes three components for each object,
            // 120 in all.
            if (i % 4 == 0)
                part.Add<BenchClient>();
            else
                part.Add<BenchHealth>();
        }

        return root;
    }
}

public sealed class BenchService;

/// <summary>A component with an injected service.</summary>
public sealed class BenchClient : SceneComponent
{
    [Authored] public float Delay = 1;
    public BenchService? Service;

    [Inject] private void Take(BenchService service) => Service = service;
}

/// <summary>A component with references and a list.</summary>
public sealed class BenchMotor : SceneComponent
{
    [Authored] public SceneObject? Target;
    [Authored] public Transform? Place;
    [Authored] public float[] Gears = [1, 2, 4];
    [Authored] public Vector3 Force;
    [Authored] public Curve? Rise;

    public void Point(SceneObject target) => (Target, Place) = (target, target.Transform);

    protected override void WhenCreated() { }
}

/// <summary>A component with an event and records.</summary>
public sealed class BenchHealth : SceneComponent
{
    [Authored] public SceneEvent Died = new();
    [Authored] public float Most = 100;
    [Authored] public List<Stage> Stages = [new(), new()];

    public sealed class Stage
    {
        [Authored] public float From = 1;
        [Authored] public string Look = "plain";
    }
}
