using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>A connection to the screen of a Linux system, beside that of the window's library.</summary>
internal static class X11
{
    public const string Library = "libX11.so.6";

    /// <returns>0 where there is none.</returns>
    [DllImport(Library, EntryPoint = "XOpenDisplay")]
    public static extern nint OpenDisplay(string? name);

    [DllImport(Library, EntryPoint = "XCloseDisplay")]
    public static extern int CloseDisplay(nint display);

    [DllImport(Library, EntryPoint = "XDefaultRootWindow")]
    public static extern nuint DefaultRootWindow(nint display);
}
