/*
 * Searches for places where scenery covers a hero from the camera's view and does not turn into a
 * veil in time. For each thing with a single mesh renderer, Find builds a world of its own, puts
 * the hero on a grid around the thing and turns the camera in steps of 45 degrees. IsHidden tests
 * lines from points on the body to the camera against the mesh triangles, through Covers and
 * Meets. The first fault of each thing is reported.
 */
namespace Vortane.Core.Battle.Client.Tests;

public sealed class HiddenHeroTests
{
    /// <summary>Metres: how far from a thing the hero stands at most, and between two places.</summary>
    private const float Reach = 5, Step = 0.4f;

    private const float FixedStep = 0.03f;

    /// <summary>Points on both sides of a hero's body.</summary>
    private static readonly Vector2[] Body = [new(-0.2f, 0.6f), new(0.2f, 0.6f), new(-0.2f, 1.2f), new(0.2f, 1.2f), new(-0.2f, 1.8f), new(0.2f, 1.8f)];

    private static readonly Vector3 FarAway = new(200, 0, 0);

    /// <summary>Tries every place near each thing, with the camera on every side of the hero.</summary>
    [Fact]
    public void NoSceneryOrFallenFreightHidesTheHero()
    {
        // No hero gets near cranes and clouds.
        var things = GameContent.All.Addresses.Where(address => Path.GetDirectoryName(address) == "harbour" && address is not ("harbour/crane" or "harbour/cloud")).Append("things/freight")
            .Select(address => (Address: address, Template: GameContent.All.LoadNow<SceneObject>(address)))
            .Where(thing => thing.Template.GetAllBelow<MeshRenderer>().Count == 1).ToArray();
        // Without this an empty list, for instance after a folder was renamed, would pass with
        // nothing checked.
        Assert.NotEmpty(things);
        // The things can be searched in parallel because Find makes and disposes its own world;
        // OfType drops the nulls of things without a fault.
        var faults = things.AsParallel().Select(thing => Find(thing.Template) is { } fault ? $"{thing.Address} hides a hero {fault}" : null).OfType<string>().ToArray();
        Assert.True(faults.Length == 0, string.Join('\n', faults));
    }

    private static string? Find(SceneObject template)
    {
        using var world = new World(new WorldSettings { Content = GameContent.All });
        BattleLayers.Apply(world.Physics);
        var renderer = world.Copy(template).GetAllBelow<MeshRenderer>()[0];
        var camera = world.Copy(GameContent.All.LoadNow<BattleCamera>("battle/camera"));
        var hero = new SceneObject(world, "Hero").Transform;
        LookAt(FarAway);
        world.Tick(FixedStep);
        for (var x = -Reach; x <= Reach; x += Step)
        {
            for (var z = -Reach; z <= Reach; z += Step)
            {
                // A hero cannot stand inside something solid, so such places are skipped. Triggers
                // do not stop her and are not counted.
                if (world.Physics.OverlapSphere(new Vector3(x, 0.7f, z), 0.35f, new Collider[1], hitTriggers: false) > 0)
                    continue;
                for (camera.YRotation = 0; camera.YRotation < 360; camera.YRotation += 45)
                {
                    LookAt(new Vector3(x, 0, z));
                    if (!IsHidden())
                        continue;
                    // The geometry is tested first because it needs no ticks. Only where the body
                    // is covered do three steps, 0.09 seconds, give the thing time to become a
                    // veil.
                    world.RunTicks(3, FixedStep);
                    if (IsHidden())
                        return $"at {hero.Position:0.0}, with the camera turned by {camera.YRotation} degrees";
                    // Until it is solid again.
                    LookAt(FarAway);
                    // A renderer that was still a veil would make IsHidden false at the next
                    // place, and a fault there would be missed.
                    world.RunTicks(4, Clock.LongestDelta);
                }
            }
        }

        return null;

        void LookAt(Vector3 place)
        {
            hero.Position = place;
            camera.StartFollowing(hero);
        }

        // One visible point is enough. The points shift along the camera's right, so they stay at
        // both sides of the body as seen from the camera.
        bool IsHidden() => renderer.SharedMaterials[0].Kind != MaterialKind.Veil
            && Body.All(point => Covers(renderer, hero.Position + camera.Transform.Right * point.X + Vector3.UnitY * point.Y, camera.Transform.Position));
    }

    private static bool Covers(MeshRenderer renderer, Vector3 point, Vector3 eye)
    {
        var mesh = renderer.SharedMesh!;
        // Point and eye are moved into the mesh's space, which saves transforming every vertex.
        var from = renderer.Transform.PointToLocal(point);
        var way = renderer.Transform.PointToLocal(eye) - from;
        return mesh.Triangles.Chunk(3).Any(corners => Meets(from, way, mesh.Vertices[corners[0]], mesh.Vertices[corners[1]], mesh.Vertices[corners[2]]));
    }

    /// <summary>Whether a way crosses a triangle.</summary>
    private static bool Meets(Vector3 from, Vector3 way, Vector3 a, Vector3 b, Vector3 c)
    {
        var (toB, toC, toStart) = (b - a, c - a, from - a);
        var (across, over) = (Vector3.Cross(way, toC), Vector3.Cross(toStart, toB));
        var size = Vector3.Dot(toB, across);
        var (u, v) = (Vector3.Dot(toStart, across) / size, Vector3.Dot(way, over) / size);
        // The values u and v place the crossing within the triangle, and the last quotient is its
        // share of the way, so 0.5 is halfway to the eye. For a way parallel to the triangle, size
        // is 0 and the infinite or NaN quotients fail these comparisons.
        return u >= 0 && v >= 0 && u + v <= 1 && Vector3.Dot(toC, over) / size is > 0 and < 1;
    }
}
