/*
 * Shows what lies directly in one content folder as a grid of 28 objects, with further pages for
 * larger folders. Show picks the addresses, copies and scales each template, and adds a Sign and
 * an Again component. Again replays those that have particles and leaves the others alone, so the
 * same page serves models and effects.
 */
using Engine;

namespace Gallery;

/// <summary>The templates of a folder, a page at a time, with their names. Effects are repeated.</summary>
public sealed class ShelfPage(string title, string folder, int page = 0) : IPage
{
    private const int Columns = 7, Rows = 4;

    public string Title => title;

    public void Show(SceneObject stage, UiRect screen)
    {
        Stage.Light(stage, new Vector3(0, 13, -13), 47);
        var world = stage.World;
        Stage.Ground(stage);

        // Anything with a further slash after the folder is left out, so subfolders don't count.
        // The folder must therefore end with its own slash. Page 1 skips 28 names, and a page past
        // the end is simply empty.
        var names = world.Content.Addresses
            .Where(address => address.StartsWith(folder, StringComparison.Ordinal) && !address[folder.Length..].Contains('/', StringComparison.Ordinal))
            .Skip(page * Columns * Rows).Take(Columns * Rows).ToArray();
        for (var i = 0; i < names.Length; i++)
        {
            var place = new Vector3((i % Columns - (Columns - 1) / 2f) * 3, 0, 5.8f - i / Columns * 3.7f);
            var thing = world.Copy(world.Content.LoadNow<SceneObject>(names[i]), stage.Transform);
            thing.Transform.Position = place;
            // Large objects are scaled down, or they would hide their neighbours.
            var width = thing.GetAllBelow<MeshRenderer>().Select(mesh => mesh.SharedMesh?.Bounds.Size.X ?? 0).DefaultIfEmpty().Max();
            // The scale never exceeds 1: a width of 4.8 gives 0.5, and a width of 1.2 stays as it
            // is. The lower bound of 0.1 avoids a division by zero for templates without meshes,
            // whose width is 0.
            thing.Transform.LocalScale = new Vector3(Math.Min(1, 2.4f / Math.Max(width, 0.1f)));
            thing.Add<Again>();
            Sign(stage, place + new Vector3(0, 0.25f, -1.4f), names[i][folder.Length..]);
        }
    }

    /// <summary>Adds a text in the scene that faces the camera.</summary>
    private static void Sign(SceneObject stage, Vector3 place, string text)
    {
        var sign = new SceneObject(stage.World, "Sign", stage, new UiRect());
        sign.Transform.Position = place;
        sign.Transform.Rotation = Angles.FromEuler(new Vector3(44, 0, 0));
        // Makes the sign about 2.9 units wide, just below the column step of 3.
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
            // Set before the check for particles, so objects without them are looked at only once
            // in 1.5 seconds.
            _next = World.Clock.Now + 1.5;
            if (Get<ParticleSystem>() is not { } effect)
                return;
            if (effect.PlaysOnActivate)
                effect.Play();
            else
                effect.Emit(1);
        }
    }
}
