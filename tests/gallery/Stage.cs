using System.Numerics;
using Engine;

namespace Gallery;

/// <summary>What a scene needs before there is anything to see in it.</summary>
internal static class Stage
{
    /// <summary>A sun, and a camera that looks at the middle as the battle's does.</summary>
    public static Camera Light(SceneObject stage, Vector3 eye, float fieldOfView = 40)
    {
        var sun = new SceneObject(stage.World, "Sun", stage).Add<Sun>();
        sun.Transform.Rotation = Angles.FromEuler(new Vector3(52, -40, 0));
        var camera = new SceneObject(stage.World, "Camera", stage) { Tag = Camera.MainTag }.Add<Camera>();
        camera.FieldOfView = fieldOfView;
        camera.Transform.Position = eye;
        camera.Transform.Rotation = Angles.LookRotation(-eye);
        return camera;
    }

    public static void Ground(SceneObject stage)
    {
        var builder = new MeshBuilder();
        builder.Box(new Vector3(60, 1, 60));
        Put(stage, builder.Build(), new Vector3(0, -0.5f, 0), new Color(0.62f, 0.57f, 0.48f));
    }

    public static MeshRenderer Put(SceneObject parent, Mesh mesh, Vector3 at, Color color)
    {
        var thing = new SceneObject(parent.World, "Thing", parent);
        thing.Transform.LocalPosition = at;
        var renderer = thing.Add<MeshRenderer>();
        renderer.SharedMesh = mesh;
        renderer.SharedMaterials = [new Material { Color = color }];
        return renderer;
    }
}
