using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>Puts the cursor somewhere in the window.</summary>
internal static class Cursor
{
    public static void Put(Vector2 place)
    {
        var display = OperatingSystem.IsLinux() ? X11.OpenDisplay(null) : 0;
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
        _ = XWarpPointer(display, 0, X11.DefaultRootWindow(display), 0, 0, 0, 0, (int)place.X, (int)place.Y);
        _ = X11.CloseDisplay(display);
    }

    [DllImport(X11.Library)]
    private static extern int XWarpPointer(nint display, nuint from, nuint to, int x, int y, uint width, uint height, int toX, int toY);
}
