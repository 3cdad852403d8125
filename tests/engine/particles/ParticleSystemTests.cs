namespace Engine.Tests;

public sealed class ParticleSystemTests : IDisposable
{
    private readonly World _world = new();
    private int _stopped;

    public void Dispose() => _world.Dispose();

    private ParticleSystem New(params (string Key, object? Value)[] values)
    {
        var owner = new SceneObject(_world, "effect") { Active = false };
        var system = Authored.Fill(owner.Add<ParticleSystem>(), values);
        system.Stopped += () => _stopped++;
        owner.Active = true;
        return system;
    }

    private static ParticleSystem.Burst[] Burst(int count) => [Authored.New<ParticleSystem.Burst>(("count", count))];

    private void Run(float seconds)
    {
        for (var i = 0; i < seconds * 10 - 0.5f; i++)
            _world.Tick(0.1f);
    }

    [Fact]
    public void NoticeComesOnceAfterTheLastParticle()
    {
        var system = New(("onStop", ParticleStop.Notify), ("bursts", Burst(5)), ("duration", 0.2f), ("life", new Vector2(1, 1)));
        Run(0.1f);
        Assert.Equal(5, system.Particles.Length);
        Run(0.8f);
        Assert.Equal(0, _stopped);
        Run(2);
        Assert.Equal((1, 0), (_stopped, system.Particles.Length));

        system.Play();
        Run(0.1f);
        system.SceneObject.Active = false;
        Run(2);
        Assert.Equal(1, _stopped);
    }

    [Fact]
    public void RateHoldsOverUnevenFramesAndRounds()
    {
        var system = New(("rate", 30f), ("loop", true), ("duration", 0.25f), ("life", new Vector2(100, 100)));
        for (var i = 0; i < 10; i++)
            _world.Tick(i % 2 == 0 ? 0.03f : 0.17f);
        Assert.InRange(system.Particles.Length, 29, 30);
    }

    [Fact]
    public void OnesInFlightKeepTheirWayInTheWorldWhileTheEmitterTurns()
    {
        var system = New(("space", ParticleSpace.World), ("playsOnActivate", false), ("cone", 0f), ("life", new Vector2(9, 9)));
        system.Emit(1);
        system.Transform.Forward = Vector3.UnitX;
        system.Emit(1);
        Assert.True(system.Particles[0].Velocity.Z > 0.9f && system.Particles[1].Velocity.X > 0.9f);
    }

    [Fact]
    public void ForgottenEffectEndsItself()
    {
        var system = New(("onStop", ParticleStop.Destroy), ("bursts", Burst(1)), ("duration", 0.1f), ("life", new Vector2(0.2f, 0.2f)));
        Run(1);
        Assert.False(system.Exists());
    }
}
