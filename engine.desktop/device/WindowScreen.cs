using Raylib_cs;

namespace Engine.Desktop;

/// <summary>The screen that the window is on. All values are 0 while it sleeps or after it was unplugged.</summary>
/// <param name="Rate">Pictures a second; 0 when it is unknown.</param>
/// <param name="DotsPerInch">0 when it is unknown.</param>
internal readonly record struct WindowScreen(Vector2 Corner, int Width, int Height, int Rate, float DotsPerInch)
{
    public static WindowScreen Find()
    {
        if (Raylib.GetMonitorCount() == 0)
            return default;
        var monitor = Raylib.GetCurrentMonitor();
        var (width, height) = (Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorHeight(monitor));
        // The library crashes when it is asked for the rate of a screen that was just unplugged.
        if (width == 0 || height == 0)
            return default;
        var inches = Raylib.GetMonitorPhysicalWidth(monitor) / 25.4f;
        return new WindowScreen(
            Raylib.GetMonitorPosition(monitor), width, height, Raylib.GetMonitorRefreshRate(monitor), inches > 0 ? width * WindowUnit.Pixels / inches : 0);
    }
}
