using Engine;

namespace Gallery;

/// <summary>The light, camera and ground that the pages' scenes share.</summary>
internal static class Stage
{
    /// <summary>Adds a sun, and a camera that looks at the middle as the battle's camera does.</summary>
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

    /// <summary>Adds the bare pavement of the harbour.</summary>
    public static void Ground(SceneObject stage)
    {
        var ground = new SceneObject(stage.World, "Ground", stage).Add<MeshRenderer>();
        ground.SharedMesh = stage.World.Content.LoadNow<Mesh>("harbour/shapes/paving");
        ground.CastsShadow = false;
    }
}
