namespace Vortane.Core.UI;

/// <summary>Compares the areas of two rectangles of the interface in the world.</summary>
public static class RectTransformUtils
{
    /// <summary>Whether they overlap. Common edges are not enough.</summary>
    public static bool ContainsRectCorners(UiRect container, UiRect target)
    {
        var overlap = Overlap(container.Corners, target.Corners);
        return overlap.X > 0 && overlap.Y > 0;
    }

    /// <summary>The part of the target that is inside the container, from 0 to 1.</summary>
    public static float GetRelativeIntersectionArea(UiRect container, UiRect target)
    {
        var corners = target.Corners;
        var size = corners.UpperRight - corners.LowerLeft;
        if (size.X <= 0 || size.Y <= 0)
            return 0;
        var overlap = Vector2.Max(Overlap(container.Corners, corners), Vector2.Zero);
        return overlap.X * overlap.Y / (size.X * size.Y);
    }

    private static Vector2 Overlap(in Corners one, in Corners other)
    {
        var size = Vector3.Min(one.UpperRight, other.UpperRight) - Vector3.Max(one.LowerLeft, other.LowerLeft);
        return new Vector2(size.X, size.Y);
    }
}
