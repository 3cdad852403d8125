using Raylib_cs;

namespace Engine.Desktop;

/// <summary>
/// The window of one world: ticks it with real time, tells it what the player does, draws what it shows, and ends when
/// it has ended. The world needs a <see cref="DesktopDevice"/>.
/// </summary>
/// <param name="quality">Fixed, or chosen by what the machine can do.</param>
public sealed class GameWindow(World world, string title, Quality? quality = null)
{
    private const int UsualHeight = 720;

    /// <summary>The path of an ".ico" file with its picture.</summary>
    public string? Icon { get; init; }

    /// <summary>Begins without a frame on the whole screen. F11 leads from one to the other.</summary>
    public bool FillsScreen { get; init; }

    /// <summary>Told why when the system has no window to give. The program ends after it.</summary>
    public Action<string>? CantOpen { get; init; }

    /// <summary>What its frames take.</summary>
    public FrameWatch Watch { get; } = new();

    private readonly DesktopDevice _device = world.Device as DesktopDevice
        ?? throw new ArgumentException($"A world in a window needs a {nameof(DesktopDevice)}: give it one in its settings.", nameof(world));

    private readonly InputFeed _input = new(world);
    private readonly Remembered<float> _dotsPerInch = new(FindDotsPerInch);
    private readonly Remembered<int> _screenRate = new(FindScreenRate);
    private readonly Remembered<(Area Screen, Area Window)> _areas = new(() => (FindScreen(), FindWindow()));
    private (Area, Area) _filled;

    public void Run()
    {
        // Where the library is missing this says so, before another thread asks for it and ends the program.
        LibraryLog.Open(world.Log, CantOpen);
        // The first pictures are decoded while the window opens.
        using var ahead = new PicturesAhead(world.Content);
        Open();
        // It ends last: some cards play out what they have, and nobody should look at a window meanwhile.
        using var card = new SoundCard();
        var gl = new OpenGl();
        Watch.Card = gl;
        var choice = new QualityChoice(gl.CardName);
        using (var sleep = new ScreenSleep())
        using (var sound = new SoundOutput(world, card))
        using (var drawing = new WorldRenderer(world, gl, quality ?? choice.Current, Watch, ahead))
        {
            var timer = new FrameTimer(gl, choice);
            world.Drawing += () =>
            {
                if (Raylib.IsWindowMinimized())
                    return;
                Watch.End(FramePart.Game);
                timer.Begin();
                drawing.Draw();
                timer.End();
            };
            var pace = new FramePace(_device);
            using var held = new HeldWindow(_input.Poll, () =>
            {
                if (!world.HasEnded)
                    Show(pace.Wait());
            });
            Action poll = held.Look;
            while (!world.HasEnded)
            {
                if (Raylib.WindowShouldClose())
                    world.Quit();
                Show(pace.Wait(poll));
                if (_input.TakeWindowKey())
                    Raylib.ToggleBorderlessWindowed();
                _input.FollowCapture();
                poll();
            }

            void Show(float seconds)
            {
                if (Raylib.IsWindowState(ConfigFlags.BorderlessWindowMode))
                    KeepWholeScreen();
                FollowScreen();
                pace.ScreenRate = _screenRate.Value;
                Watch.Begin();
                world.Tick(seconds);
                sound.Update();
                if (!Raylib.IsWindowMinimized())
                {
                    Raylib.SwapScreenBuffer();
                    timer.Shown();
                    Watch.End(FramePart.Showing);
                }

                drawing.Quality = quality ?? choice.Current;
                sleep.HoldOff(_device.KeepAwake);
            }
        }

        Raylib.CloseWindow();
    }

    private void Open()
    {
        // A minimised window must go on: the battle in it may be other players' too.
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.VSyncHint | ConfigFlags.HighDpiWindow | ConfigFlags.AlwaysRunWindow);
        Raylib.InitWindow(UsualHeight * 16 / 9, UsualHeight, title);
        if (Icon is not null)
            WindowIcon.Show(Icon);
        FitScreen();
        if (FillsScreen)
            Raylib.ToggleBorderlessWindowed();
        Raylib.SetExitKey(KeyboardKey.Null);
        // On screens with enlarged content the library sets another one, which is wrong as soon as the window's size changes.
        Raylib.SetMouseScale(1, 1);
        _device.ReadClipboard = Raylib.GetClipboardText_;
        _device.WriteClipboard = Raylib.SetClipboardText;
        FollowScreen();
    }

    /// <summary>On a large screen the usual window would be a stamp, on a small one it would be cut off.</summary>
    private void FitScreen()
    {
        var (corner, screenWidth, screenHeight) = FindScreen();
        if (screenWidth == 0 || screenHeight == 0)
            return;
        var (width, height) = StartSize(screenWidth, screenHeight);
        SetSize(width, height);
        Raylib.SetWindowPosition((int)corner.X + (screenWidth - width) / 2, (int)corner.Y + (screenHeight - height) / 2);
        // Its title and the system's bars need room too, and only the system knows how much.
        if (!FillsScreen && height > screenHeight * 0.9f)
            Raylib.MaximizeWindow();
    }

    /// <summary>
    /// The library fills the screen once and lies over all other windows from then on: when the screen gets another size, or
    /// the system gives the window one, buttons would be out of reach, and whoever changes to another window would not see it.
    /// </summary>
    private void KeepWholeScreen()
    {
        var isInFront = (bool)Raylib.IsWindowFocused();
        if (isInFront != Raylib.IsWindowState(ConfigFlags.TopmostWindow))
        {
            if (isInFront)
            {
                Raylib.SetWindowState(ConfigFlags.TopmostWindow);
            }
            else
            {
                ChosenWindow.LetInFront();
                Raylib.ClearWindowState(ConfigFlags.TopmostWindow);
            }
        }

        // A minimised window lies on no screen.
        if (Raylib.IsWindowMinimized())
            return;
        // Asked only once for each change: whoever refuses the size would be asked for ever.
        var areas = _areas.Value;
        if (areas == _filled)
            return;
        _filled = areas;
        var (corner, width, height) = areas.Screen;
        if (width == 0 || height == 0)
            return;
        SetSize(width, height);
        Raylib.SetWindowPosition((int)corner.X, (int)corner.Y);
    }

    private static void SetSize(int width, int height)
    {
        // Where the screen allows it: in a smaller one nobody could read the labels.
        Raylib.SetWindowMinSize(Math.Min(960, width), Math.Min(540, height));
        Raylib.SetWindowSize(width, height);
    }

    internal static (int Width, int Height) StartSize(int screenWidth, int screenHeight)
    {
        var height = Math.Min(Math.Max(UsualHeight, screenHeight * 2 / 3), Math.Min(screenHeight, screenWidth * 9 / 16));
        return (height * 16 / 9, height);
    }

    private void FollowScreen() => _device.SetScreen(Raylib.GetRenderWidth(), Raylib.GetRenderHeight(), _dotsPerInch.Value);

    /// <summary>The one that the window is on. One that sleeps may be gone and has no size.</summary>
    private static Area FindScreen()
    {
        if (Raylib.GetMonitorCount() == 0)
            return default;
        var monitor = Raylib.GetCurrentMonitor();
        return new Area(Raylib.GetMonitorPosition(monitor), Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorHeight(monitor));
    }

    private static Area FindWindow() => new(Raylib.GetWindowPosition(), Raylib.GetRenderWidth(), Raylib.GetRenderHeight());

    /// <inheritdoc cref="FindDotsPerInch"/>
    private static int FindScreenRate() =>
        // Asked for the rate of one that has just been unplugged the library would end the program; its size is 0 then.
        FindScreen().Width == 0 ? 0 : Raylib.GetMonitorRefreshRate(Raylib.GetCurrentMonitor());

    /// <summary>Of the monitor that the window is on; 0 when it is unknown.</summary>
    private static float FindDotsPerInch()
    {
        // A monitor that sleeps may be gone.
        if (Raylib.GetMonitorCount() == 0)
            return 0;
        var monitor = Raylib.GetCurrentMonitor();
        var inches = Raylib.GetMonitorPhysicalWidth(monitor) / 25.4f;
        return inches > 0 ? Raylib.GetMonitorWidth(monitor) * WindowUnit.Pixels / inches : 0;
    }

    private readonly record struct Area(Vector2 Corner, int Width, int Height);
}
