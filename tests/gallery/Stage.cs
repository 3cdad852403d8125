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

    /// <summary>A quay that reaches beyond what the battle's camera sees.</summary>
    public static void Ground(SceneObject stage)
    {
        var piece = stage.World.Content.LoadNow<SceneObject>("props/ground");
        for (var x = -3; x <= 3; x++)
        {
            for (var z = -2; z <= 3; z++)
                stage.World.Copy(piece, stage.Transform, new Pose(new Vector3(x * 8, 0, z * 8), Quaternion.Identity));
        }
    }
}
