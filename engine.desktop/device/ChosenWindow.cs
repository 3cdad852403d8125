using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>The window in front, which may belong to another program.</summary>
internal static class ChosenWindow
{
    private const int Style = -20, OverOthers = 0x8;
    private const uint NoSize = 0x1, NoMove = 0x2, NoActivate = 0x10;

    /// <summary>
    /// Call it before the game's window stops being always on top. Otherwise Windows would put it in front of the window to
    /// which the player has just changed; other systems don't.
    /// </summary>
    public static unsafe void LetInFront()
    {
        if (!OperatingSystem.IsWindows())
            return;
        var chosen = GetForegroundWindow();
        // Not behind a window that is always on top: that would keep the game's window on top, too.
        if (chosen != 0 && (GetWindowLong(chosen, Style) & OverOthers) == 0)
            _ = SetWindowPos((nint)Raylib.GetWindowHandle(), chosen, 0, 0, 0, 0, NoSize | NoMove | NoActivate);
    }

    [DllImport("user32.dll")]
    private static extern nint GetForegroundWindow();

    [DllImport("user32.dll", EntryPoint = "GetWindowLongW")]
    private static extern int GetWindowLong(nint window, int index);

    [DllImport("user32.dll")]
    private static extern int SetWindowPos(nint window, nint after, int x, int y, int width, int height, uint options);
}
