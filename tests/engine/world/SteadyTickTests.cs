/*
 * Runs two busy scenes past their start-up and then asserts that further ticks allocate nothing.
 * The first scene holds input, tweens, animation, particles, sound and a dragging pointer; the
 * second holds physics, triggers, timers and waits. Everything must be created and started before
 * the warm-up, because first uses may allocate. Each test also checks that the work really went
 * on, by a count of calls or by an empty log.
 */
namespace Engine.Tests;

/// <summary>In its steady state, nothing that runs each tick may allocate memory.</summary>
public sealed class SteadyTickTests
{
    [Fact]
    public void WhatMovesAndSoundsAllTheTimeAllocatesNothing()
    {
        using var canvas = new TestCanvas();
        var world = canvas.World;
        world.Drawing += () => { };
        var actions = new InputAsset(world, """
            { "name": "Test", "controlSchemes": [], "maps": [ { "name": "Player",
              "actions": [ { "name": "Move", "type": "Value", "expectedControlType": "Vector2", "processors": "NormalizeVector2", "interactions": "", "initialStateCheck": true } ],
              "bindings": [ { "path": "<Gamepad>/leftStick", "action": "Move" } ] } ] }
            """);
        actions.Enable();
        // Counts calls from both the input action and the looped sequence.
        var heard = 0;
        actions.FindAction("Move")!.Performed += _ => heard++;

        var image = canvas.New<Image>(canvas.Screen, 100, 100);
        image.FadeTo(0, 0.3).Looped(kind: LoopKind.ThereAndBack);
        var badge = canvas.New<Image>(canvas.Screen, 50, 50);
        // One round lasts 0.1 + 0.2 + 0.2 = 0.5 seconds, so the 100 measured ticks contain about
        // three.
        world.Tweens.Sequence().Wait(0.1).Append(badge.Transform.ScaleTo(1.4f, 0.2)).Join(badge.Rect.PivotTo(Vector2.Zero, 0.2))
            .Append(badge.Transform.ScaleTo(1, 0.2)).Call(() => heard++).Looped();

        // A looped clip with one track that goes from zero to one within a second. The clip player
        // and the animator share it.
        var clip = Authored.New<AnimationClip>(("loop", true), ("tracks", new[]
        {
            Authored.New<AnimationClip.Track>(("times", new[] { 0f, 1 }), ("values", new[] { Vector3.Zero, Vector3.One })),
        }));
        var unit = new SceneObject(world, "unit");
        unit.Add<ClipPlayer>().Clip = clip;
        unit.Get<ClipPlayer>()!.Play();
        unit.Add<Animator>().Controller = Authored.New<AnimatorController>(("layers", new[]
        {
            Authored.New<AnimatorController.Layer>(("states", new[]
            {
                Authored.New<AnimatorController.State>(("motions", new[] { Authored.New<AnimatorController.Motion>(("clip", clip)) })),
            })),
        }));
        Authored.Fill(unit.Add<ParticleSystem>(), ("rate", 50f), ("loop", true), ("collidesWith", LayerMask.All)).Play();
        var sound = unit.Add<SoundSource>();
        (sound.Clip, sound.Loop) = (new SoundClip([], 1), true);
        sound.Play();
        // The pointer is held down from here on, so the moves in Run are those of a pressed
        // pointer.
        world.Pointers.Down(0, canvas.At(0, 0));

        // Over six seconds, so each looped tween and the clip have gone round several times before
        // anything is measured.
        Run(400);
        heard = 0;
        Allocations.AssertNone(() => Run(100));
        // Proves that the handlers ran during the measurement; a scene that had stopped would
        // allocate nothing either.
        Assert.True(heard > 100);

        void Run(int ticks)
        {
            for (var i = 0; i < ticks; i++)
            {
                // The Y value changes with each tick, from 0 to 4 and round again. The direction
                // therefore differs even after normalizing, and the action has something to
                // report.
                world.Input.Write("<Gamepad>/leftStick", new Vector2(1, i % 5));
                world.Pointers.Move(0, canvas.At(i, 0));
                world.Tick(1 / 60f);
            }
        }
    }

    [Fact]
    public void WhatWalksMeetsAndWaitsAllTheTimeAllocatesNothing()
    {
        using var ground = new Ground();
        using var _ = ground.World.Enter();
        ground.Floor();
        for (var i = 0; i < 20; i++)
        {
            var body = ground.Unit(new(i % 5 * 3, 0, i / 5 * 3));
            var zone = new SceneObject(ground.World, "zone", body.SceneObject).Add<SphereCollider>();
            zone.IsTrigger = true;
            zone.Radius = 2;
            body.SceneObject.Add<Busy>().Begin();
        }

        ground.World.Drawing += () => { };
        // The timers, waits and trigger pairs settle in these ticks, outside the measurement.
        ground.Run(300);
        Allocations.AssertNone(() => ground.Run(100));
        Assert.Empty(ground.World.Log.Lines);
    }

    private sealed class Busy : SceneComponent, ITriggerReports
    {
        private readonly Collider[] _near = new Collider[8];
        private float _way;
        private int _count;

        /// <summary>
        /// Starts three kinds of waiting side by side: a repeated timer, a routine that is handed a
        /// token, and a plain task bound to the component's lifetime. It must be called with the
        /// world entered, as the test does.
        /// </summary>
        public void Begin()
        {
            this.Every(0.1f, () => _count++);
            this.Run(async token =>
            {
                while (true)
                    await Wait.Seconds(0.05, token);
            });
            Loop().Forget();
        }

        private async Task Loop()
        {
            // OrCancelled turns the cancellation into a true result, so the loop ends without an
            // exception.
            while (!await Wait.NextFrame(Lifetime).OrCancelled())
                _count++;
        }

        protected override void FixedStep()
        {
            // Serves as an angle: the velocity keeps a length of 1 and turns steadily, so the unit
            // walks in circles and its queries meet changing surroundings.
            _way += World.Clock.Delta;
            Get<Body>()!.Velocity = new(MathF.Cos(_way), 0, MathF.Sin(_way));
            World.Physics.SweepSphere(Transform.Position + Vector3.UnitY, 0.2f, Transform.Forward, 5, out _);
            _count += World.Physics.OverlapSphere(Transform.Position, 3, _near);
        }

        protected override void Frame() => _count += GetBelow<SphereCollider>() is null ? 0 : 1;

        /// <summary>
        /// The first child is the zone made by the test. Switching it off and on makes trigger
        /// pairs end and begin.
        /// </summary>
        protected override void LateFrame() => SceneObject.Children[0].Active = ++_count % 7 != 0;

        public void TriggerEntered(Collider other) => _count++;

        public void TriggerLeft(Collider other) => _count++;
    }
}
