using Raylib_cs;

namespace Engine.Desktop;

/// <summary>What the system counts screens, windows and places of the mouse in.</summary>
internal static class WindowUnit
{
    /// <summary>Only one system counts in something else than pixels.</summary>
    public static float Pixels => OperatingSystem.IsMacOS() ? Raylib.GetWindowScaleDPI().X : 1;
}
