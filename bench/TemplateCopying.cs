using System.Diagnostics;
using Engine;

namespace Bench;

/// <summary>
/// Copies a unit's template, 40 objects with 120 components, 4 of them colliders, through the container, as a battle
/// does when a wave begins.
/// </summary>
public static class TemplateCopying
{
    private const int Copies = 100;
    private const int Rounds = 30;

    public static void Run()
    {
        using var world = new World();
        using var entered = world.Enter();
        world.Container.Bind<BenchService>().ToSelf().Single();
        var template = MakeTemplate();
        Console.WriteLine($"{template.GetAllBelow<Transform>().Count} objects, {template.GetAllBelow<SceneComponent>().Count(component => component is not Transform)} components");
        var best = double.MaxValue;
        for (var round = 0; round < Rounds; round++)
        {
            GC.Collect();
            var copies = new SceneObject[Copies];
            var bytes = GC.GetAllocatedBytesForCurrentThread();
            var start = Stopwatch.GetTimestamp();
            for (var i = 0; i < Copies; i++)
                copies[i] = world.Container.Copy(template);
            var time = Stopwatch.GetElapsedTime(start).TotalMilliseconds / Copies;
            bytes = (GC.GetAllocatedBytesForCurrentThread() - bytes) / Copies;
            best = Math.Min(best, time);
            if (round is 0 or Rounds - 1)
                Console.WriteLine($"{(round == 0 ? "cold" : "best"),8}: {best:F3} ms and {bytes / 1024.0:F1} KB a copy");
            foreach (var copy in copies)
                copy.Destroy();
            world.Tick(1 / 60f);
        }
    }

    private static SceneObject MakeTemplate()
    {
        var root = SceneObject.Template("Unit");
        var all = new List<SceneObject> { root };
        while (all.Count < 40)
            all.Add(SceneObject.Template($"Part{all.Count}", all[(all.Count - 1) / 3]));
        foreach (var (i, part) in all.Index())
        {
            if (i < 4)
                part.Add<CapsuleCollider>();
            else
                part.Add<MeshRenderer>();
            part.Add<BenchMotor>().Point(all[(i + 7) % all.Count]);
            if (i % 4 == 0)
                part.Add<BenchClient>();
            else
                part.Add<BenchHealth>();
        }

        return root;
    }
}

public sealed class BenchService;

/// <summary>Is injected.</summary>
public sealed class BenchClient : SceneComponent
{
    [Authored] public float Delay = 1;
    public BenchService? Service;

    [Inject] private void Take(BenchService service) => Service = service;
}

/// <summary>Refers to others and holds a list.</summary>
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

/// <summary>Has an event and records.</summary>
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
