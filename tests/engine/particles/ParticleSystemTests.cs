/*
 * Runs particle systems in a small world and checks when they end, how many particles they emit
 * and how these fly. New builds a configured system and counts its Stopped events in a field
 * shared by the whole test. Run then moves the world in steps of 0.1 s, except where a test needs
 * uneven frames or reads the particles straight after Emit.
 */
namespace Engine.Tests;

public sealed class ParticleSystemTests : IDisposable
{
    private readonly World _world = new();
    private int _stopped;

    public void Dispose() => _world.Dispose();

    private ParticleSystem New(params (string Key, object? Value)[] values)
    {
        // The owner stays inactive until the values are filled in and the handler is attached, so
        // the system doesn't start with defaults or stop unheard.
        var owner = new SceneObject(_world, "effect") { Active = false };
        var system = Authored.Fill(owner.Add<ParticleSystem>(), values);
        system.Stopped += () => _stopped++;
        owner.Active = true;
        return system;
    }

    private static ParticleSystem.Burst[] Burst(int count) => [Authored.New<ParticleSystem.Burst>(("count", count))];

    private void Run(float seconds)
    {
        // Half a step is taken off so that float rounding can't add or drop one: 0.8 s gives a
        // limit of 7.5 and thus eight ticks.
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
        // At 0.9 s the duration of 0.2 s is long over, but the particles live for 1 s and hold the
        // notice back.
        Assert.Equal(0, _stopped);
        Run(2);
        Assert.Equal((1, 0), (_stopped, system.Particles.Length));

        system.Play();
        Run(0.1f);
        // Switching the object off in the middle of a round gives no notice, so the count stays at
        // 1.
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
        // The ten frames add up to 1 s, five of 0.03 and five of 0.17, across four rounds of 0.25
        // s. At 30 per second that makes 30, or 29 if rounding leaves a last fraction open.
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

    [Theory]
    [InlineData(ParticleStop.Notify)]
    [InlineData(ParticleStop.Destroy)]
    public void AnEffectIsOverWhenAllBelowItIs(ParticleStop onStop)
    {
        var system = New(("onStop", onStop), ("bursts", Burst(1)), ("duration", 0.1f), ("life", new Vector2(0.2f, 0.2f)));
        var smoke = New(("bursts", Burst(1)), ("life", new Vector2(1, 1)), ("duration", 0.1f));
        // The parent alone would be over after about 0.3 s. The smoke below it lives for 1 s, so
        // nothing may happen by 0.8 s, and by 1.3 s both are done.
        smoke.SceneObject.SetParent(system.SceneObject, keepWorld: false);
        Run(0.8f);
        Assert.Equal((0, true), (_stopped, system.Exists()));
        Run(0.5f);
        // Notify raises the event and keeps the system, while Destroy removes it without an event.
        Assert.Equal((onStop == ParticleStop.Notify, onStop == ParticleStop.Notify), (_stopped == 1, system.Exists()));
    }

    [Theory]
    [InlineData("free", 0, 0, 9)]
    [InlineData("a wall", 1, 0, 2)]
    [InlineData("slowed down by the air", 1, 0.1f, 2.231f)]
    [InlineData("another layer", 2, 0, 9)]
    public void AParticleEndsWhereItFliesIntoSomething(string why, uint mask, float drag, float life)
    {
        var wall = new SceneObject(_world, "wall");
        wall.Add<BoxCollider>().Size = new Vector3(10, 10, 2);
        // The near face of the wall lies at 20 m, as it is 2 m deep around 21. The door on the way
        // is a trigger and must not stop anything.
        wall.Transform.Position = new Vector3(0, 0, 21);
        var door = new SceneObject(_world, "door").Add<BoxCollider>();
        door.IsTrigger = true;
        door.Transform.Position = new Vector3(0, 0, 5);
        foreach (var space in Enum.GetValues<ParticleSpace>())
        {
            var system = New(("space", space), ("cone", 0f), ("speed", new Vector2(5, 5)), ("life", new Vector2(9, 9)), ("drag", drag), ("collidesWith", new LayerMask(mask)));
            // The scale doubles the speed of 5 to 10 m/s, so the wall is reached after 2 s. With a
            // drag of 0.1 the time is -ln(1 - 20 * 0.1 / 10) / 0.1, or 2.231 s.
            system.Transform.LocalScale = new Vector3(2);
            system.Emit(1);
            // Life is read without a tick in between, so the hit must already be worked out when
            // the particle is emitted.
            Assert.True(MathF.Abs(system.Particles[0].Life - life) < 0.001f, $"{why}: {system.Particles[0].Life}");
        }
    }
}
