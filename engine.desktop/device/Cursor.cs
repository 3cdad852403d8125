using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>Puts the cursor somewhere in the window.</summary>
internal static class Cursor
{
    /// <summary>If the window has become too small for this place, the cursor is put in the middle.</summary>
    public static void Put(Vector2 place)
    {
        var size = new Vector2(Raylib.GetRenderWidth(), Raylib.GetRenderHeight()) / WindowUnit.Pixels;
        if (place.X >= size.X || place.Y >= size.Y)
            place = size / 2;
        if (X11.Display == 0)
        {
            Raylib.SetMousePosition((int)place.X, (int)place.Y);
            return;
        }

        // The library does not notice when the cursor returns to the very place where the library itself has put it,
        // and a click there would hit what lay below the cursor before. So the library puts it where nothing can be
        // pressed, in the middle of the upper edge, and the last step is made without the library.
        Raylib.SetMousePosition(Raylib.GetScreenWidth() / 2, 0);
        // This call waits for an answer from the system, so the step above has been made by then.
        place += Raylib.GetWindowPosition();
        _ = XWarpPointer(X11.Display, 0, X11.DefaultRootWindow(X11.Display), 0, 0, 0, 0, (int)place.X, (int)place.Y);
        _ = XSync(X11.Display, 0);
    }

    [DllImport(X11.Library)]
    private static extern int XWarpPointer(nint display, nuint from, nuint to, int x, int y, uint width, uint height, int toX, int toY);

    [DllImport(X11.Library)]
    private static extern int XSync(nint display, int forgetsEvents);
}
