using Raylib_cs;

namespace Engine.Desktop;

/// <summary>The position and size of the window: in the middle of its screen, or without a frame on the whole screen.</summary>
internal sealed class WindowPlace
{
    private const int UsualHeight = 720;

    private readonly Remembered<(WindowScreen Screen, Vector2 Corner, int Width, int Height)> _found =
        new(() => (WindowScreen.Find(), Raylib.GetWindowPosition(), Raylib.GetRenderWidth(), Raylib.GetRenderHeight()));

    private (WindowScreen, Vector2, int, int) _filled;

    public static (int Width, int Height) UsualSize => (UsualHeight * 16 / 9, UsualHeight);

    public WindowScreen Screen => _found.Value.Screen;

    /// <summary>Fits the new window to its screen: the usual size would be tiny on a large one, and cut off on a small one.</summary>
    public static void Begin(bool fillsScreen)
    {
        var screen = WindowScreen.Find();
        if (screen.Width > 0)
        {
            var (width, height) = StartSize(screen.Width, screen.Height);
            SetSize(width, height);
            Raylib.SetWindowPosition((int)screen.Corner.X + (screen.Width - width) / 2, (int)screen.Corner.Y + (screen.Height - height) / 2);
            // Its title and the system's bars need space too, and only the system knows how much.
            if (!fillsScreen && height > screen.Height * 0.9f)
                Raylib.MaximizeWindow();
        }

        if (fillsScreen)
            Raylib.ToggleBorderlessWindowed();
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
