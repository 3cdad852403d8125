/*
 * Takes pictures of content templates and saves each as a cut-out PNG. Run picks the stills,
 * creates the world and starts TakeAll before it runs the window. For each still, TakeAll places a
 * copy, points an orthographic camera at it and calls Take twice, with a black and a white sky;
 * Cut turns the two images into colour and transparency. Cut compares the images pixel by pixel,
 * so object, camera and light must stay the same between them, which is why the clock is stopped.
 */
using Engine;
using Engine.Desktop;
using Raylib_cs;
using Color = Engine.Color;

namespace Gallery.Making;

/// <summary>
/// Renders characters and things without a background, for cards and icons. Each is rendered in front of black and of
/// white: the difference between the two gives the transparency. One window is used for all, larger than the pictures.
/// </summary>
internal static class Stills
{
    /// <summary>
    /// Must be a multiple of each still's Size, as Cut divides it into whole blocks: 2 by 2 pixels
    /// for a size of 512, 4 by 4 for 256.
    /// </summary>
    private const int Window = 1024;

    /// <summary>
    /// Name is both the path of the picture below "pictures" and what Run compares with its filter.
    /// </summary>
    public static readonly IReadOnlyList<Still> All =
    [
        .. from hero in (string[])["fenna", "boje", "imke", "gesa", "captain-harms"] select new Still("heroes/" + hero, "characters/heroes/" + hero, 512, 0.93f, 1.02f, 158, Aiming: 0.1f),
        new("robots/gantry", "characters/bots/gantry", 256, 2.35f, 2.7f, 145), new("robots/harbourmaster", "characters/bots/harbourmaster", 256, 1.95f, 2.2f, 160),
        new("items/dockhand", "weapons/dockhand", 256, 0.05f, 0.5f, 62, Along: 0.13f), new("items/kettle", "weapons/kettle", 256, 0.06f, 0.48f, 62, Along: 0.32f),
        new("items/doorbell", "weapons/doorbell", 256, 0.04f, 0.53f, 62, Along: 0.15f), new("items/stapler", "weapons/stapler", 256, 0.05f, 0.46f, 62, Along: 0.2f),
        new("items/pointer", "weapons/pointer", 256, 0.07f, 0.72f, 62, Along: 0.32f), new("items/sewing-machine", "weapons/sewing-machine", 256, 0.09f, 0.52f, 62, Along: 0.2f),
        .. from item in (string[])["cork-vest", "boiler-plate", "hard-hat", "captains-cap", "oven-gloves", "waterproofs", "rubber-boots"] select new Still("items/" + item, "things/items/" + item, 256, 0.05f, 0.64f, 155),
        .. from item in (string[])["silver-key", "elite-key"] select new Still("items/" + item, "things/items/" + item, 256, 0, 0.6f, 160, Lean: -28),
        .. from item in (string[])["silver-case", "elite-case", "tea-trolley", "crate-of-the-week"] select new Still("items/" + item, "things/items/" + item, 256, 0.02f, 0.74f, 150),
    ];

    /// <param name="Height">The height of the picture's middle above the object's origin.</param>
    /// <param name="Reach">The distance from the middle to the edge.</param>
    /// <param name="Along">The distance of the middle ahead of the origin.</param>
    public sealed record Still(string Name, string Template, int Size, float Height, float Reach, float Turn, float Aiming = 0, float Along = 0, float Lean = 0);

    /// <summary>
    /// Null takes all stills; otherwise the name must match exactly, such as "items/kettle". A name
    /// that matches none returns before a world or window is created.
    /// </summary>
    public static void Run(string content, string? only)
    {
        var chosen = All.Where(still => only is null || only == still.Name).ToArray();
        if (chosen.Length == 0)
            return;
        var world = new World(new WorldSettings { Log = new Log(new ConsoleLog()), Content = GalleryContent.Open(), Device = new DesktopDevice("Gallery") });
        // The task isn't awaited: TakeAll runs to its first wait inside Enter, goes on later and
        // asks the world to quit when the last still is written.
        using (world.Enter())
            TakeAll(world, chosen, content).Forget();
        new GameWindow(world, "Stills", Quality.High).Run();
    }

    private static async Task TakeAll(World world, Still[] stills, string content)
    {
        var sun = new SceneObject(world, "Sun").Add<Sun>();
        sun.Transform.Rotation = Angles.FromEuler(new Vector3(42, 32, 0));
        (sun.Color, sun.Ambient) = (new Color(1.02f, 0.95f, 0.84f), new Color(0.5f, 0.54f, 0.64f));
        var camera = new SceneObject(world, "Camera") { Tag = Camera.MainTag }.Add<Camera>();
        await Wait.NextFrame();
        // Take reads Window by Window pixels from the screen, so the size has to be set, and given
        // time to apply, before the first picture.
        Raylib.SetWindowSize(Window, Window);
        await Wait.Seconds(0.5);
        // The present frame would still animate objects that are created in it.
        world.Clock.Scale = 0;
        await Wait.NextFrame();
        foreach (var still in stills)
        {
            var thing = world.Copy(world.Content.LoadNow<SceneObject>(still.Template), pose: new Pose(Vector3.Zero, Angles.FromEuler(new Vector3(0, still.Turn, still.Lean))));
            if (thing.Get<Animator>() is { } animator)
            {
                // With the clock stopped, the animator has to be moved by hand. The value is set
                // first, so that the pose after this second includes it.
                animator.Set("Aiming", still.Aiming);
                animator.Advance(1);
            }

            camera.OrthographicSize = still.Reach;
            camera.Transform.Rotation = Angles.FromEuler(new Vector3(14, 0, 0));
            // The camera looks down by 14 degrees at a point above and ahead of the origin, for
            // the kettle 0.06 above and 0.32 ahead. It stands back 12 from there, which doesn't
            // change the size in an orthographic view; only Reach does.
            camera.Transform.Position = new Vector3(0, still.Height, 0) + thing.Transform.Forward * still.Along - camera.Transform.Forward * 12;
            var black = await Take(sun, Color.Black);
            var white = await Take(sun, Color.White);
            Cut(black, white, still.Size).Write(Maker.PathOf(content, "pictures", still.Name + ".png"));
            thing.Destroy();
        }

        world.Quit();
    }

    private static async Task<Color[]> Take(Sun sun, Color behind)
    {
        (sun.Sky, sun.Zenith) = (behind, behind);
        // The new sky must have been drawn before the screen is read, hence the wait for further
        // frames and for the end of the last.
        await Wait.NextFrame();
        await Wait.NextFrame();
        await Wait.EndOfFrame();
        var image = Raylib.LoadImageFromScreen();
        var pixels = new Color[Window * Window];
        for (var i = 0; i < pixels.Length; i++)
        {
            // Pixels are stored row by row from the top, the order on which the index in Cut
            // relies.
            var pixel = Raylib.GetImageColor(image, i % Window, i / Window);
            pixels[i] = new Color(pixel.R / 255f, pixel.G / 255f, pixel.B / 255f);
        }

        // Raylib's image lies outside the garbage collector's reach and would leak at each call.
        Raylib.UnloadImage(image);
        return pixels;
    }

    /// <summary>
    /// A pixel with colour c and cover a shows c * a before black and c * a + 1 - a before white,
    /// so the difference is 1 - a. With 0.3 and 0.8 the cover is 0.5 and the colour 0.3 / 0.5 =
    /// 0.6.
    /// </summary>
    private static Picture Cut(Color[] black, Color[] white, int size)
    {
        var step = Window / size;
        return new Picture(size).Add(_ => -1, at =>
        {
            // Positions go from -1 to 1 with Y upwards, rows go downwards; so Y is turned round.
            // The middle of a picture of 256 is column 128, row 128.
            var (column, row) = ((int)((at.X + 1) / 2 * size), (int)((1 - at.Y) / 2 * size));
            var (sum, cover) = (Vector3.Zero, 0f);
            for (var i = 0; i < step * step; i++)
            {
                var place = (row * step + i / step) * Window + column * step + i % step;
                var (dark, bright) = (black[place], white[place]);
                sum += new Vector3(dark.R, dark.G, dark.B);
                cover += 1 - Math.Clamp((bright.R - dark.R + bright.G - dark.G + bright.B - dark.B) / 3, 0, 1);
            }

            // Dividing by the cover, not by the number of pixels, keeps edges from getting dark.
            // Blocks with less than two percent cover become clear, which also avoids a division
            // by zero.
            return cover < 0.02f * step * step ? Color.White.WithAlpha(0) : new Color(sum.X / cover, sum.Y / cover, sum.Z / cover, Math.Min(cover / (step * step), 1));
        });
    }
}
