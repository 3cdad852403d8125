using Raylib_cs;

namespace Engine.Desktop;

/// <summary>
/// The window of one world: ticks it with real time, tells it what the player does, draws what it shows, and ends when
/// it has ended. The world needs a <see cref="DesktopDevice"/>.
/// </summary>
/// <param name="quality">Fixed, or chosen by what the machine can do.</param>
public sealed class GameWindow(World world, string title, Quality? quality = null)
{
    private readonly DesktopDevice _device = world.Device as DesktopDevice
        ?? throw new ArgumentException($"A world in a window needs a {nameof(DesktopDevice)}: give it one in its settings.", nameof(world));

    private readonly WindowPlace _place = new();

    /// <summary>The path of an ".ico" file with its picture.</summary>
    public string? Icon { get; init; }

    /// <summary>Begins without a frame on the whole screen. F11 leads from one to the other.</summary>
    public bool FillsScreen { get; init; }

    /// <summary>Told why when the system has no window to give. The program ends after it.</summary>
    public Action<string>? CantOpen { get; init; }

    /// <summary>What its frames take.</summary>
    public FrameWatch Watch { get; } = new();

    public void Run()
    {
        // Where the library is missing this says so, before another thread asks for it and ends the program.
        LibraryLog.Open(world.Log, CantOpen);
        // The first pictures are decoded while the window opens.
        using var ahead = new PicturesAhead(world.Content);
        Open();
        // It ends last: some cards play out what they have, and nobody should look at a window meanwhile.
        using var card = new SoundCard();
        using (var sound = new SoundOutput(world, card))
        using (var screen = new ScreenOutput(world, quality, Watch, ahead))
        using (var loop = new FrameLoop(world, _device, _place, Watch, sound, screen))
            loop.Run();
        Raylib.CloseWindow();
    }

    private void Open()
    {
        // A minimised window must go on: the battle in it may be other players' too.
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.VSyncHint | ConfigFlags.HighDpiWindow | ConfigFlags.AlwaysRunWindow);
        var (width, height) = WindowPlace.UsualSize;
        Raylib.InitWindow(width, height, title);
        if (Icon is not null)
            WindowIcon.Show(Icon);
        _place.Begin(FillsScreen);
        Raylib.SetExitKey(KeyboardKey.Null);
        // On screens with enlarged content the library sets another one, which is wrong as soon as the window's size changes.
        Raylib.SetMouseScale(1, 1);
        _device.ReadClipboard = Raylib.GetClipboardText_;
        _device.WriteClipboard = Raylib.SetClipboardText;
    }
}
