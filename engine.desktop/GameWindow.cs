using Raylib_cs;

namespace Engine.Desktop;

/// <summary>
/// The window of a world. It ticks the world in real time, passes on the player's input, draws everything, and closes
/// when the world has ended. The world needs a <see cref="DesktopDevice"/>.
/// </summary>
/// <param name="quality">A fixed quality; by default it depends on the speed of the machine.</param>
public sealed class GameWindow(World world, string title, Quality? quality = null)
{
    private readonly DesktopDevice _device = world.Device as DesktopDevice
        ?? throw new ArgumentException($"A world in a window needs a {nameof(DesktopDevice)}: give it one in its settings.", nameof(world));

    private readonly WindowPlace _place = new();

    /// <summary>The path of an ".ico" file with its picture.</summary>
    public string? Icon { get; init; }

    /// <summary>Whether it starts in full screen. F11 switches.</summary>
    public bool FillsScreen { get; init; }

    /// <summary>Called with the reason if no window can be opened. The program ends afterwards.</summary>
    public Action<string>? CantOpen { get; init; }

    /// <summary>Measures the time of its frames.</summary>
    public FrameWatch Watch { get; } = new();

    public void Run()
    {
        // If the library is missing, this reports it, before another thread needs it and ends the program.
        LibraryLog.Open(world.Log, CantOpen);
        // The first pictures are decoded while the window opens.
        using var ahead = new PicturesAhead(world.Content);
        Open();
        // It is closed last, because some cards first finish playing, and no player should see a window that doesn't
        // react meanwhile.
        using var card = new SoundCard();
        try
        {
            using var sound = new SoundOutput(world, card);
            using var screen = new ScreenOutput(world, quality, Watch, ahead);
            using var loop = new FrameLoop(world, _device, _place, Watch, sound, screen);
            loop.Run();
        }
        finally
        {
            // After an error, too: in full screen, the window would cover the message about it.
            Raylib.CloseWindow();
        }
    }

    private void Open()
    {
        // A minimised window must continue, because other players may be in the same battle.
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.VSyncHint | ConfigFlags.HighDpiWindow | ConfigFlags.AlwaysRunWindow);
        var (width, height) = WindowPlace.UsualSize;
        Raylib.InitWindow(width, height, title);
        // The library believes that the blend mode of an earlier window is still set.
        Rlgl.SetBlendMode(BlendMode.Alpha);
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
