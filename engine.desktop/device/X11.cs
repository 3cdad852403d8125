using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>The program's connection to the screen of a Linux system, beside that of the window's library. Only the window's thread uses it.</summary>
internal static class X11
{
    public const string Library = "libX11.so.6";

    /// <summary>0 on other systems, and where there is no screen.</summary>
    public static nint Display { get; } = Open();

    [DllImport(Library, EntryPoint = "XDefaultRootWindow")]
    public static extern nuint DefaultRootWindow(nint display);

    private static nint Open()
    {
        try
        {
            return OperatingSystem.IsLinux() ? XOpenDisplay(null) : 0;
        }
        catch (DllNotFoundException)
        {
            return 0;
        }
    }

    [DllImport(Library)]
    private static extern nint XOpenDisplay(string? name);
}
