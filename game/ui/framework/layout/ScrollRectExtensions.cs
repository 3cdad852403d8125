/*
 * Lets ScrollRectUtils be called on the scroll view itself. ScrollTo moves the content before it
 * returns, while FocusOn returns at once and moves it a frame later, unless the content fits the
 * viewport or an object is gone.
 */
namespace Vortane.Core.UI;

public static class ScrollRectExtensions
{
    /// <inheritdoc cref="ScrollRectUtils.ViewportContainsRectCorners"/>
    public static bool ViewportContainsRectCorners(this ScrollView scrollRect, UiRect target) => ScrollRectUtils.ViewportContainsRectCorners(scrollRect, target);

    /// <inheritdoc cref="ScrollRectUtils.ScrollTo"/>
    public static void ScrollTo(this ScrollView scrollRect, UiRect target, float viewPortPivot) => ScrollRectUtils.ScrollTo(scrollRect, target, viewPortPivot);

    /// <inheritdoc cref="ScrollRectUtils.FocusOn"/>
    public static void FocusOn(this ScrollView scrollRect, UiRect target) => ScrollRectUtils.FocusOn(scrollRect, target);
}
