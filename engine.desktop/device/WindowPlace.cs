using Raylib_cs;

namespace Engine.Desktop;

/// <summary>The position and size of the window: in the middle of its screen, or without a frame on the whole screen.</summary>
internal sealed class WindowPlace
{
    private const int UsualHeight = 720;

    private readonly Remembered<(WindowScreen Screen, Vector2 Corner, int Width, int Height)> _found =
        new(() => (WindowScreen.Find(), Raylib.GetWindowPosition(), Raylib.GetRenderWidth(), Raylib.GetRenderHeight()));

    private (WindowScreen, Vector2, int, int) _filled;
    private WindowScreen _screenBefore;

    public static (int Width, int Height) UsualSize => (UsualHeight * 16 / 9, UsualHeight);

    public WindowScreen Screen => _found.Value.Screen;

    public void Begin(bool fillsScreen)
    {
        Fit(WindowScreen.Find(), mayMaximize: !fillsScreen);
        if (fillsScreen)
            Toggle();
    }

    /// <summary>Switches between a window with a frame and the whole screen.</summary>
    public void Toggle()
    {
        var screen = WindowScreen.Find();
        Raylib.ToggleBorderlessWindowed();
        if (Raylib.IsWindowState(ConfigFlags.BorderlessWindowMode))
            _screenBefore = screen;
        else if (screen != _screenBefore)
            // The library restores the old position, which may be outside of a screen that has changed.
            Fit(screen, mayMaximize: true);
    }

    public static (int Width, int Height) StartSize(int screenWidth, int screenHeight)
    {
        var height = Math.Min(Math.Max(UsualHeight, screenHeight * 2 / 3), Math.Min(screenHeight, screenWidth * 9 / 16));
        return (height * 16 / 9, height);
    }

    /// <summary>
    /// Keeps a window without a frame as large as its screen, and below the window that the player changes to. The library
    /// only sets the size once, and keeps its window above all others. Call it once a frame.
    /// </summary>
    public void KeepWholeScreen()
    {
        if (!Raylib.IsWindowState(ConfigFlags.BorderlessWindowMode))
            return;
        LetOthersInFront();
        // A minimised window is on no screen.
        if (!Raylib.IsWindowMinimized())
            Fill();
    }

    /// <summary>The usual size would be tiny on a large screen, and cut off on a small one.</summary>
    private static void Fit(in WindowScreen screen, bool mayMaximize)
    {
        if (screen.Width == 0)
            return;
        var (width, height) = StartSize(screen.Width, screen.Height);
        SetSize(width, height);
        Raylib.SetWindowPosition((int)screen.Corner.X + (screen.Width - width) / 2, (int)screen.Corner.Y + (screen.Height - height) / 2);
        // Its title and the system's bars need space too, and only the system knows how much.
        if (mayMaximize && height > screen.Height * 0.9f)
            Raylib.MaximizeWindow();
    }

    private static void LetOthersInFront()
    {
        var isInFront = (bool)Raylib.IsWindowFocused();
        if (isInFront == Raylib.IsWindowState(ConfigFlags.TopmostWindow))
            return;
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

    private void Fill()
    {
        // One attempt for each change, because a system may refuse the size.
        var found = _found.Value;
        if (found == _filled)
            return;
        _filled = found;
        var screen = found.Screen;
        if (screen.Width == 0)
            return;
        SetSize(screen.Width, screen.Height);
        Raylib.SetWindowPosition((int)screen.Corner.X, (int)screen.Corner.Y);
    }

    private static void SetSize(int width, int height)
    {
        // In a smaller window the labels would be unreadable.
        Raylib.SetWindowMinSize(Math.Min(960, width), Math.Min(540, height));
        Raylib.SetWindowSize(width, height);
    }
}
