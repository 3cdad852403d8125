using Engine;
using Engine.Desktop;
using Raylib_cs;

namespace Gallery.Making;

/// <summary>Pictures of the game's own places and people. They are taken in a window as large as the picture, so the screen has to be larger.</summary>
internal static class Photographs
{
    private static readonly Photo[] All =
    [
        new("loading", 1920, 1080, new(-1.3f, 0.55f, -8.9f), new(-7.5f, 8f, 0), 39,
        [
            new("heroes/fenna", 0.5f, -4.9f, 192, 1), new("heroes/boje", 1.75f, -4.1f, 205, 0.4f), new("heroes/imke", -0.3f, -3.8f, 172, 0.5f),
        ]),
        new("missions/rust-harbour", 768, 432, new(-11, 15, -25), new(27, 22, 0), 46, []),
        new("avatars/fenna", 256, 256, new(0.62f, 1.62f, -8.2f), new(2.5f, -16, 0), 20, [new("heroes/fenna", 0, -6, 168, 0)]),
    ];

    /// <param name="Turn">Pitch and yaw of the camera, in degrees.</param>
    private sealed record Photo(string Name, int Width, int Height, Vector3 Eye, Vector3 Turn, float FieldOfView, Figure[] Cast);

    private sealed record Figure(string Character, float X, float Z, float Turn, float Aiming);

    public static void Run(string content, string? only)
    {
        foreach (var photo in All)
        {
            if (only is not null && only != photo.Name)
                continue;
            var path = Path.Combine(content, "pictures", photo.Name + ".png");
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            var world = new World(new WorldSettings { Content = GalleryContent.Open(), Device = new DesktopDevice("Gallery") });
            using (world.Enter())
            {
                SetUp(world, photo);
                Take(world, photo, path).Forget();
            }

            new GameWindow(world, photo.Name, Quality.High).Run();
        }
    }

    private static void SetUp(World world, Photo photo)
    {
        world.Copy(world.Content.LoadNow<SceneObject>("harbour/yard"));
        world.Copy(world.Content.LoadNow<SceneObject>("harbour/sky"));
        var camera = new SceneObject(world, "Camera") { Tag = Camera.MainTag }.Add<Camera>();
        camera.Transform.SetPose(photo.Eye, Angles.FromEuler(photo.Turn));
        camera.FieldOfView = photo.FieldOfView;
        foreach (var figure in photo.Cast)
        {
            var pose = new Pose(new(figure.X, 0, figure.Z), Angles.FromEuler(new(0, figure.Turn, 0)));
            var character = world.Copy(world.Content.LoadNow<SceneObject>("characters/" + figure.Character), pose: pose);
            character.Get<Animator>()!.Set("Aiming", figure.Aiming);
        }
    }

    private static async Task Take(World world, Photo photo, string path)
    {
        await Wait.NextFrame();
        Raylib.SetWindowSize(photo.Width, photo.Height);
        // Until everybody stands as he should, and the window has its size.
        await Wait.Seconds(1.5);
        await Wait.EndOfFrame();
        var image = Raylib.LoadImageFromScreen();
        Raylib.ImageFormat(ref image, PixelFormat.UncompressedR8G8B8);
        Raylib.ExportImage(image, path);
        Raylib.UnloadImage(image);
        world.Quit();
    }
}
