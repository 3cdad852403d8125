namespace Engine.Tests;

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
        var heard = 0;
        actions.FindAction("Move")!.Performed += _ => heard++;

        var image = canvas.New<Image>(canvas.Screen, 100, 100);
        image.FadeTo(0, 0.3).Looped(kind: LoopKind.ThereAndBack);
        var badge = canvas.New<Image>(canvas.Screen, 50, 50);
        world.Tweens.Sequence().Wait(0.1).Append(badge.Transform.ScaleTo(1.4f, 0.2)).Join(badge.Rect.PivotTo(Vector2.Zero, 0.2))
            .Append(badge.Transform.ScaleTo(1, 0.2)).Call(() => heard++).Looped();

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
        world.Pointers.Down(0, canvas.At(0, 0));

        Run(400);
        heard = 0;
        var before = GC.GetAllocatedBytesForCurrentThread();
        Run(100);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
        Assert.True(heard > 100);

        void Run(int ticks)
        {
            for (var i = 0; i < ticks; i++)
            {
                world.Input.Write("<Gamepad>/leftStick", new Vector2(1, i % 5));
                world.Pointers.Move(0, canvas.At(i, 0));
                world.Tick(1 / 60f);
            }
        }
    }
}
