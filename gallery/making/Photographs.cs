/*
 * Takes pictures of staged scenes by running the game in a real window and saving what is on the
 * screen. Run goes through the list of photos; for each it makes a new world, lets SetUp place
 * scenery, camera and characters, advances time until the poses have settled, and then stops the
 * clock. Take is started before the window runs and does its work between the frames; its call to
 * Quit ends the window's loop, so that the next photo can begin.
 */
using Engine;
using Engine.Desktop;
using Raylib_cs;

namespace Gallery.Making;

/// <summary>Renders pictures of the game's places and characters. The window gets the size of the picture, so the screen has to be larger.</summary>
internal static class Photographs
{
    /// <summary>
    /// One photo for each mission. The first text is the name of the mission and of its file, the
    /// second the scene to load. All goes through this list once by day and once by night, and
    /// appends the shift to both.
    /// </summary>
    private static IEnumerable<Photo> Missions =>
    [
        Of("rust-harbour", "yard", new(-3.4f, 2.6f, -11.5f), new(5, 17, 0), new("heroes/fenna", -1.6f, -7, 15, 1), new("bots/picker", 0.6f, -2, 190), new("bots/picker", 2.4f, -1, 205), new("bots/picker", 3.6f, -3, 220), new("bots/riveter", 1.4f, 1.5f, 195, 1), new("bots/picker", -0.6f, 0.6f, 180)),
        Of("pier-seven", "pier", new(-3, 3, -16), new(6, 10, 0), new("heroes/boje", -1.8f, -11, 10, 1), new("heroes/fenna", 0.4f, -11.6f, -4, 1), new("bots/hopper", 1.4f, -6, 190), new("bots/picker", -0.4f, -5, 175), new("bots/picker", 3, -4.6f, 200), new("bots/picker", 0.8f, -2.4f, 185), new("bots/hopper", 4.4f, -1, 200)),
        Of("container-maze", "maze", new(0.4f, 5.4f, -11), new(17, -1, 0), new("heroes/imke", -1.5f, -4, 10, 1), new("heroes/fenna", 1.7f, -3.8f, -8, 1), new("bots/surveyor", 0.2f, 5, 180, 1), new("bots/picker", -4.6f, 3.6f, 150), new("bots/picker", 4.7f, 2.4f, 210), new("bots/hopper", 2.6f, 2.6f, 195), new("bots/picker", -2, 1.6f, 170)),
        Of("the-ferry-is-late", "late-pier", new(2.6f, 3.4f, 8.4f), new(7, -10, 0), new("heroes/gesa", 0.4f, 13.6f, -5, 1), new("heroes/imke", 3, 14, -15, 1), new("bots/gantry", -1.4f, 21, 175), new("bots/picker", -4.4f, 18.4f, 150), new("bots/picker", 3.4f, 19.4f, 200)),
        Of("low-tide", "low-tide", new(-9, 4.2f, -10.6f), new(14, -38, 0), new("heroes/boje", -12, -6, -35, 1), new("bots/sweeper", -16, -1.4f, 140), new("bots/sweeper", -13, 1.2f, 165), new("bots/picker", -14.6f, -3.6f, 130), new("bots/riveter", -10.4f, -0.4f, 180, 1)),
        Of("customs-house", "customs", new(2.6f, 2.8f, -6), new(4, -12, 0), new("heroes/fenna", 1.8f, -1.2f, -15, 1), new("bots/inspector", 0, 5, 170, 1), new("bots/inspector", -2.4f, 3.4f, 150, 1), new("bots/picker", 1.6f, 8.4f, 185), new("bots/picker", -1, 10, 170)),
        Of("crane-row", "crane-row", new(2.9f, 3.8f, -11.3f), new(8, -24, 0), new("heroes/gesa", 0.2f, -6.4f, -20, 1), new("bots/foreman", -1.6f, 0.4f, 165, 1), new("bots/picker", -3, -1.6f, 150), new("bots/picker", 1, -1, 180), new("bots/picker", -0.4f, 3, 175)),
        Of("breakwater", "breakwater", new(0, 3.6f, -20), new(5, -7, 0), new("heroes/boje", -2.8f, -14, 5, 1), new("heroes/fenna", -0.4f, -14.4f, -5, 1), new("bots/hauler", -2.6f, -8.6f, 175), new("bots/picker", 0.8f, -9, 190), new("bots/picker", -5, -9, 165)),
        Of("the-harbourmaster", "office", new(-4, 2.4f, -9), new(0, 16, 0), new("heroes/imke", -3, -4.6f, 15, 1), new("heroes/boje", -0.6f, -5, 5, 1), new("bots/harbourmaster", 1.4f, 2.2f, 195)),
        Of("overtime", "overtime", new(0, 4.4f, -13), new(13, 0, 0), new("heroes/fenna", -1.4f, -6, -10, 1), new("heroes/boje", 0.6f, -5.8f, 5, 1), new("bots/hauler", -2.6f, 0.6f, 170), new("bots/foreman", 2.6f, 0.8f, 195, 1), new("bots/sweeper", 0, -0.6f, 180), new("bots/picker", 4.6f, -1.4f, 210), new("bots/picker", -4.8f, -1.6f, 150), new("bots/inspector", 0.4f, 3, 180, 1)),
    ];

    /// <summary>
    /// Names are paths below the folder of pictures, and also what the argument only is compared
    /// with. Ten missions by day and eight by night, as rust-harbour and overtime have no night,
    /// give 18 of the photos: pier-seven becomes missions/pier-seven from the scene pier, and
    /// missions/pier-seven-night from pier-night.
    /// </summary>
    private static readonly Photo[] All =
    [
        new("loading", 1920, 1080, new(-1.3f, 0.55f, -8.9f), new(-7.5f, 8f, 0), 39,
        [
            new("heroes/fenna", 0.4f, -4.9f, 180), new("heroes/boje", -0.05f, -3.8f, 176), new("heroes/imke", 1.8f, -4.1f, 192),
        ]),
        .. from shift in (string[])["", "-night"]
           from mission in Missions
           where shift.Length == 0 || mission.Name is not ("rust-harbour" or "overtime")
           select mission with { Name = "missions/" + mission.Name + shift, Place = mission.Place + shift },
        // The background of the menu's pages: the empty yard, out of focus.
        new("harbour", 960, 540, new(-1.3f, 0.9f, -8.9f), new(-9, 6, 0), 46, [], Blur: 2),
        .. from hero in (string[])["fenna", "boje", "imke", "gesa", "captain-harms"]
           select new Photo("avatars/" + hero, 256, 256, new(0.62f, 1.6f, -8.2f), new(2.5f, -16, 0), 22, [new("heroes/" + hero, 0, -6, 168, 0)]),
    ];

    /// <param name="Turn">Pitch and yaw of the camera, in degrees.</param>
    private sealed record Photo(string Name, int Width, int Height, Vector3 Eye, Vector3 Turn, float FieldOfView, Figure[] Cast, string Place = "yard", int Blur = 0);

    /// <summary>
    /// A character standing on the ground at height 0. Turn is its yaw in degrees; Aiming goes to
    /// its animator as it is, here 0 or 1.
    /// </summary>
    private sealed record Figure(string Character, float X, float Z, float Turn, float Aiming = 0);

    /// <summary>
    /// Without only, all photos are taken. Otherwise the name must match exactly, folder included,
    /// such as avatars/boje; a name that matches none writes nothing.
    /// </summary>
    public static void Run(string content, string? only)
    {
        var log = new Log(new ConsoleLog());
        foreach (var photo in All)
        {
            if (only is not null && only != photo.Name)
                continue;
            var path = Maker.PathOf(content, "pictures", photo.Name + ".png");
            // A world for each photo, so nothing from the last scene stays behind, and the same
            // seed for each, so chance falls the same way.
            var world = new World(new WorldSettings { Log = log, Content = GalleryContent.Open(), Device = new DesktopDevice("Gallery"), Seed = 1 });
            using (world.Enter())
                SetUp(world, photo);
            // Until all characters have reached their poses. Then time stops, so that the same scene always gives the same picture.
            for (var i = 0; i < 45; i++)
                world.Tick(1 / 30f);
            world.Clock.Scale = 0;
            // Take runs only to its first wait here, since no frame has been drawn yet. It isn't
            // awaited, because the loop that lets it go on is the one started by Run below.
            using (world.Enter())
                Take(world, photo, path).Forget();
            // Holds this method until Take has saved the picture and quit the world.
            new GameWindow(world, photo.Name, Quality.High).Run();
        }
    }

    /// <summary>
    /// Mission pictures share their size, 640 by 360, and a field of view of 46 degrees.
    /// </summary>
    private static Photo Of(string mission, string place, Vector3 eye, Vector3 turn, params Figure[] cast) => new(mission, 640, 360, eye, turn, 46, cast, place);

    private static void SetUp(World world, Photo photo)
    {
        world.Copy(world.Content.LoadNow<SceneObject>("harbour/" + photo.Place));
        // The clouds only match the light of the menu.
        if (!photo.Name.StartsWith("missions/", StringComparison.Ordinal))
            world.Copy(world.Content.LoadNow<SceneObject>("harbour/sky"));
        // The tag marks it as the main camera. The window has no other view of the scene set up
        // here.
        var camera = new SceneObject(world, "Camera") { Tag = Camera.MainTag }.Add<Camera>();
        camera.Transform.SetPose(photo.Eye, Angles.FromEuler(photo.Turn));
        camera.FieldOfView = photo.FieldOfView;
        foreach (var figure in photo.Cast)
        {
            var pose = new Pose(new(figure.X, 0, figure.Z), Angles.FromEuler(new(0, figure.Turn, 0)));
            var character = world.Copy(world.Content.LoadNow<SceneObject>("characters/" + figure.Character), pose: pose);
            // Set before the ticks in Run, so the pose has 45 steps of 1/30, or 1.5 seconds, to
            // blend in. A character in a cast needs an Animator.
            character.Get<Animator>()!.Set("Aiming", figure.Aiming);
        }
    }

    /// <summary>
    /// The order matters: resize, wait, capture, and quit only when the file is written. The wait
    /// counts real seconds, because the world's clock stands still and its own time would never
    /// pass.
    /// </summary>
    private static async Task Take(World world, Photo photo, string path)
    {
        await Wait.NextFrame();
        Raylib.SetWindowSize(photo.Width, photo.Height);
        // Until the window has its new size.
        await Wait.RealSeconds(0.3);
        // At the end of a frame the picture is complete; earlier, parts of it could be missing.
        await Wait.EndOfFrame();
        var image = Raylib.LoadImageFromScreen();
        if (photo.Blur > 0)
        {
            // It gets its colour on the page.
            Raylib.ImageColorGrayscale(ref image);
            // Turning it grey leaves one channel per pixel, so it is brought back to four before
            // the blur.
            Raylib.ImageFormat(ref image, PixelFormat.UncompressedR8G8B8A8);
            Raylib.ImageBlurGaussian(ref image, photo.Blur);
        }

        // Drops the alpha of the screen, so the saved picture is opaque.
        Raylib.ImageFormat(ref image, PixelFormat.UncompressedR8G8B8);
        Raylib.ExportImage(image, path);
        // The pixels lie in native memory, which the garbage collector doesn't free.
        Raylib.UnloadImage(image);
        world.Quit();
    }
}
