/*
 * Checks pooled and grouped particle systems in scenes built from JSON. In the first test a pool
 * hands out two systems in turn, detaches them or keeps them by isLocal, and takes them back when
 * they stop. In the second an emitter changes its own system and a child's together.
 */
namespace Vortane.Infrastructure.Tests;

public sealed class ParticleEffectTests : IDisposable
{
    private readonly World _world = new();

    public void Dispose() => _world.Dispose();

    [Fact]
    public void EffectsTakeTurnsAndComeHome()
    {
        using var entered = _world.Enter();
        const string spark = """{ "name": "Spark", "components": [ { "type": "ParticleSystem", "duration": 0.1, "rate": 100, "life": [0.1, 0.1], "onStop": "Notify" }, { "type": "ParticleSystemStopCallback" } ] }""";
        var pool = _world.Stand<ParticleSystemLocalPool>($$"""
            { "position": [1, 0, 0],
              "components": [ { "type": "ParticleSystemLocalPool", "particleSystems": ["#A/Spark:ParticleSystemStopCallback", "#B/Spark:ParticleSystemStopCallback"] } ],
              "children": [ { "name": "A", "children": [ {{spark}} ] }, { "name": "B", "children": [ {{spark}} ] } ] }
            """);
        // A and B are children 0 and 1; the pool has moved the two sparks under itself, behind
        // them.
        var (first, second) = (pool.SceneObject.Children[2], pool.SceneObject.Children[3]);
        Assert.False(first.Active || second.Active);

        pool.Play(new Vector3(5, 0, 0), isLocal: false);
        pool.Play(new Vector3(5, 0, 0), isLocal: true);
        // A local 5 under a pool at 1 is world 6, and becomes 5 once the pool moves to 0. The
        // detached system stays at world 5.
        pool.Transform.Position = Vector3.Zero;
        Assert.Equal((5, 5), (first.Transform.Position.X, second.Transform.Position.X));
        Assert.Equal((null, pool.SceneObject), (first.Parent, second.Parent));

        _world.RunTicks(5);
        // Both systems are out, so the turn returns to the first, which is pulled back under the
        // pool before it has stopped.
        pool.Play(new Vector3(7, 0, 0), isLocal: true);
        Assert.Equal((7, pool.SceneObject), (first.Transform.Position.X, first.Parent));
        _world.RunTicks(20);
        Assert.Equal((false, false, Vector3.Zero), (first.Active, second.Active, first.Transform.LocalPosition));

        // The turn is now with the second system. Detached, it outlives the pool and is destroyed
        // when it ends.
        pool.Play(default, isLocal: false);
        pool.SceneObject.Destroy();
        _world.RunTicks(5);
        Assert.True(second.Exists());
        _world.RunTicks(20);
        Assert.False(second.Exists());
    }

    [Fact]
    public void EmitterChangesSystemsRelativeToTheirContent()
    {
        var emitter = _world.Stand<ParticleSystemEmitter>("""
            { "components": [ { "type": "ParticleSystemEmitter", "autoAttachSystems": true }, { "type": "ParticleSystem", "playsOnActivate": false, "size": [1, 2], "color": "#FFFFFF80", "collidesWith": [3] } ],
              "children": [ { "name": "Smoke", "components": [ { "type": "ParticleSystem", "size": [4, 4], "collidesWith": [0, 1] } ] } ] }
            """);
        var (flash, smoke) = (emitter.Get<ParticleSystem>()!, emitter.SceneObject.Children[0].Get<ParticleSystem>()!);
        // Size multipliers replace each other: the last one, 2, turns (1, 2) into (2, 4). Alpha
        // multipliers compound, so 0.5 twice leaves a quarter.
        emitter.SetSizeMultiplier(3);
        emitter.SetSizeMultiplier(2);
        emitter.MultiplyAlpha(0.5f);
        emitter.MultiplyAlpha(0.5f);
        emitter.SetStartSpeed(9);
        emitter.SetCollidesWithMask(LayerMask.All);
        emitter.Emit(3);
        Assert.Equal((new Vector2(2, 4), new Vector2(8, 8), 3), (flash.StartSize, smoke.StartSize, flash.Particles.Length));
        Assert.Equal((128 / 255f / 4, 0.25f, new Vector2(9)), (flash.StartColor.A, smoke.StartColor.A, smoke.StartSpeed));
        Assert.Equal((LayerMask.All, LayerMask.All), (flash.CollidesWith, smoke.CollidesWith));
        emitter.ResetCollidesWithMask();
        // Layer 3 is 1 << 3 = 8, and layers 0 and 1 give 1 + 2 = 3.
        Assert.Equal((new LayerMask(8), new LayerMask(3)), (flash.CollidesWith, smoke.CollidesWith));
    }
}
