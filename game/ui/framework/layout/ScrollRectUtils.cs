namespace Vortane.Core.UI;

/// <summary>Brings an element of a list into view.</summary>
public static class ScrollRectUtils
{
    public static bool ViewportContainsRectCorners(ScrollView scrollRect, UiRect target) => scrollRect.Viewport.ContainsRectCorners(target);

    /// <summary>Scrolls at once, as far as the ends of the content allow.</summary>
    /// <param name="viewPortPivot">
    /// Where in the viewport the target is placed: 0 at its left or upper edge, 1 at the opposite one.
    /// </param>
    public static void ScrollTo(ScrollView scrollRect, UiRect target, float viewPortPivot)
    {
        var axis = scrollRect.Horizontal ? 0 : 1;
        var view = (UiRect)scrollRect.Transform;
        var (width, room, length) = (target.Size[axis], scrollRect.Viewport.Size[axis], scrollRect.Content.Size[axis]);
        var way = (view.PointToLocal(scrollRect.Content.Position) - view.PointToLocal(target.Position))[axis];
        var place = width * (1 - target.Pivot[axis]) + room * viewPortPivot - width * viewPortPivot;
        var (value, low, high) = scrollRect.Horizontal ? (place + way, room - length, 0f) : (way - place, 0f, length - room);
        var position = Vector2.Zero;
        position[axis] = value < low ? low : MathF.Min(value, high);
        scrollRect.Content.AnchoredPosition = position;
    }

    /// <summary>Scrolls one frame later, when the list has been laid out: the target comes into the centre.</summary>
    /// <param name="target">A child of the content.</param>
    public static void FocusOn(ScrollView scrollRect, UiRect target) => Focus(scrollRect, target).Forget();

    private static async Task Focus(ScrollView scrollRect, UiRect target)
    {
        await Wait.NextFrame();
        if (!scrollRect.Exists() || !target.Exists() || !scrollRect.Horizontal && !scrollRect.Vertical)
            return;
        var axis = scrollRect.Horizontal ? 0 : 1;
        var content = scrollRect.Content;
        var (room, length) = (scrollRect.Viewport.Size[axis], content.Size[axis]);
        if (room >= length)
            return;
        var (position, end) = (content.LocalPosition, length * content.Pivot[axis]);
        // Counted from the lower left corner of the viewport, wherever its pivot is.
        position[axis] = Math.Clamp(room / 2 - target.LocalPosition[axis], room - length + end, end) - room * scrollRect.Viewport.Pivot[axis];
        content.LocalPosition = position;
    }
}
