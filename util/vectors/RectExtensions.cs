using Engine;

namespace Corestone.Runtime;

public static class RectExtensions
{
    /// <summary>Keeps the position within a box of the rectangle's size around the origin; where the rectangle lies does not matter.</summary>
    public static Vector2 ClampPosition(this Rect rect, Vector2 position) =>
        Vector2.Clamp(position, -rect.Size / 2, rect.Size / 2);
}
