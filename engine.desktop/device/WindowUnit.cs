using Raylib_cs;

namespace Engine.Desktop;

/// <summary>The unit in which the system measures screens, windows and mouse positions.</summary>
internal static class WindowUnit
{
    /// <summary>Only macOS doesn't use pixels.</summary>
    public static float Pixels => OperatingSystem.IsMacOS() ? Raylib.GetWindowScaleDPI().X : 1;
}
