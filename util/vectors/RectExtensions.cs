using Engine;

namespace Corestone.Runtime;

public static class RectExtensions
{
    /// <summary>
    /// Limits a position to an area of the rectangle's size around the origin. The rectangle's own position is ignored.
    /// </summary>
    public static Vector2 ClampPosition(this Rect rect, Vector2 position) =>
        Vector2.Clamp(position, -rect.Size / 2, rect.Size / 2);
}
