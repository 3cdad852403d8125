namespace Engine.Tests;

/// <summary>A world with things to stand on, run into and shoot at.</summary>
internal sealed class Ground : IDisposable
{
    public const float Step = 0.03f;

    public World World { get; } = new();

    public Physics Physics => World.Physics;

    public BoxCollider Box(Vector3 center, Vector3 size, Vector3 turn = default, int layer = 0) =>
        Put(new BoxCollider { Size = size }, center, turn, layer);

    public SphereCollider Ball(Vector3 center, float radius, int layer = 0) =>
        Put(new SphereCollider { Radius = radius }, center, default, layer);

    public CapsuleCollider Capsule(Vector3 center, float radius, float height, Vector3 turn = default, int layer = 0) =>
        Put(new CapsuleCollider { Radius = radius, Height = height }, center, turn, layer);

    /// <summary>A floor whose top is at height 0.</summary>
    public BoxCollider Floor() => Box(new(0, -0.5f, 0), new(100, 1, 100));

    /// <summary>A person 1.8 m tall, whose position is at the feet.</summary>
    public Body Unit(Vector3 feet, float mass = 70)
    {
        var capsule = Capsule(feet, 0.4f, 1.8f);
        capsule.Center = new(0, 0.9f, 0);
        return (Body)capsule.SceneObject.Add(new Body { Frozen = BodyAxes.Turn, Mass = mass });
    }

    /// <summary>Runs fixed steps, setting the velocity before each as a game does, without disturbing falls.</summary>
    public void Walk(Body body, Vector3 velocity, int steps)
    {
        for (var i = 0; i < steps; i++)
        {
            body.Velocity = new(velocity.X, Math.Clamp(body.Velocity.Y, -10, 0), velocity.Z);
            World.Tick(Step);
        }
    }

    public void Run(int steps)
    {
        for (var i = 0; i < steps; i++)
            World.Tick(Step);
    }

    public void Dispose()
    {
        Assert.Empty(World.Log.Lines);
        World.Dispose();
    }

    public static void Near(Vector3 expected, Vector3 actual, string why, float tolerance = 1e-3f) =>
        Assert.True((expected - actual).Length() <= tolerance, $"{why}: expected {expected}, got {actual}");

    private T Put<T>(T collider, Vector3 center, Vector3 turn, int layer) where T : Collider
    {
        var owner = new SceneObject(World, typeof(T).Name) { Layer = layer };
        owner.Transform.Position = center;
        owner.Transform.EulerAngles = turn;
        return (T)owner.Add(collider);
    }
}
