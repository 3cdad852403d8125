/*
 * Lays out each template below "effects/" in a grid on the ground and replays it without end. Show
 * finds the templates by their addresses, so a new effect appears here without a change to this
 * code. Each copy gets an Again component that restarts it by the world's clock, and a Sign with
 * its name.
 */
using System.Numerics;
using Engine;

namespace Gallery;

/// <summary>All effects at once, each played again and again, with its name before it.</summary>
public sealed class EffectsPage : IPage
{
    private const int Columns = 6;

    public string Title => "Effects";

    public void Show(SceneObject stage, UiRect screen)
    {
        Stage.Light(stage, new Vector3(0, 12, -12.5f), 47);
        var world = stage.World;
        Stage.Ground(stage);

        var names = world.Content.Addresses.Where(address => address.StartsWith("effects/", StringComparison.Ordinal)).ToArray();
        for (var i = 0; i < names.Length; i++)
        {
            // The row comes from a whole-number division, done before the multiplication. Index 7
            // is column 1 of row 1, at x = -4.65 and z = 0.1.
            var place = new Vector3((i % Columns - (Columns - 1) / 2f) * 3.1f, 0, 4 - i / Columns * 3.9f);
            var effect = world.Copy(world.Content.LoadNow<SceneObject>(names[i]), stage.Transform);
            effect.Transform.Position = place + Vector3.UnitY * 0.6f;
            effect.Add<Again>();
            Sign(stage, place + new Vector3(0, 0.25f, -1.4f), names[i]["effects/".Length..]);
        }
    }

    /// <summary>A canvas in the scene, turned to the camera.</summary>
    private static void Sign(SceneObject stage, Vector3 place, string text)
    {
        var sign = new SceneObject(stage.World, "Sign", stage, new UiRect());
        sign.Transform.Position = place;
        sign.Transform.Rotation = Angles.FromEuler(new Vector3(44, 0, 0));
        // The 260 by 40 canvas becomes about 2.9 by 0.4 units, which just fits the column width of
        // 3.1.
        sign.Transform.LocalScale = new Vector3(0.011f);
        sign.Add<Canvas>().Mode = CanvasMode.World;
        var rect = (UiRect)sign.Transform;
        rect.SizeDelta = new Vector2(260, 40);
        var panel = rect.AddPanel("pill");
        panel.Rect.AddText(text, "small", Align.MiddleCenter).Rect.Stretch();
    }

    private sealed class Again : SceneComponent
    {
        private double _next;

        protected override void Frame()
        {
            if (World.Clock.Now < _next)
                return;
            // Counting from the current time means that a long frame causes one late replay and
            // not several in a row.
            _next = World.Clock.Now + 1.5;
            // An effect needs a ParticleSystem that Get can find on the copy, or this fails in its
            // first frame.
            var effect = Get<ParticleSystem>()!;
            if (effect.PlaysOnActivate)
                effect.Play();
            else
                effect.Emit(1);
        }
    }
}
