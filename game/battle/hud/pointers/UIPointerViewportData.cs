namespace Vortane.Core.Features.Pointing;

/// <summary>The area for pointers, in pixels.</summary>
public struct UIPointerViewportData
{
    public Rect Rect { get; private set; }

    /// <summary>The point that pointers are arranged around.</summary>
    public Vector2 Pivot { get; private set; }

    /// <param name="room">What they stay inside.</param>
    /// <param name="centerPivot">As a part of the screen.</param>
    public void Update(UiRect room, Vector2 centerPivot)
    {
        Rect = OnScreen(room);
        Pivot = centerPivot * room.World.Canvases.ScreenSize;
    }

    public static Rect OnScreen(UiRect element)
    {
        var (lower, _, upper, _) = element.Corners;
        return Rect.Between(new Vector2(lower.X, lower.Y), new Vector2(upper.X, upper.Y));
    }
}
