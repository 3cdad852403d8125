using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>Puts the cursor somewhere in the window.</summary>
internal static class Cursor
{
    public static void Put(Vector2 place)
    {
        var display = OperatingSystem.IsLinux() ? XOpenDisplay(null) : 0;
        if (display == 0)
        {
            Raylib.SetMousePosition((int)place.X, (int)place.Y);
            return;
        }

        // Here the library tells nothing of a cursor that comes back to the very place where it has put it itself, and a click
        // there would hit what lay below the place before. So it puts it where nothing is to be pressed, the middle of the
        // upper edge, and the last step is not its own.
        Raylib.SetMousePosition(Raylib.GetScreenWidth() / 2, 0);
        // That waits for an answer: the step above has been made by then.
        place += Raylib.GetWindowPosition();
        _ = XWarpPointer(display, 0, XDefaultRootWindow(display), 0, 0, 0, 0, (int)place.X, (int)place.Y);
        _ = XCloseDisplay(display);
    }

    [DllImport("libX11.so.6")]
    private static extern nint XOpenDisplay(string? name);

    [DllImport("libX11.so.6")]
    private static extern nuint XDefaultRootWindow(nint display);

    [DllImport("libX11.so.6")]
    private static extern int XWarpPointer(nint display, nuint from, nuint to, int x, int y, uint width, uint height, int toX, int toY);

    [DllImport("libX11.so.6")]
    private static extern int XCloseDisplay(nint display);
}
