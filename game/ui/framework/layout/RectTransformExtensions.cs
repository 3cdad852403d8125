/*
 * Lets the comparisons of RectTransformUtils be called on the container; arguments are only passed
 * on, so the rules for edges and empty targets are kept there.
 */
namespace Vortane.Core.UI;

public static class RectTransformExtensions
{
    /// <inheritdoc cref="RectTransformUtils.ContainsRectCorners"/>
    public static bool ContainsRectCorners(this UiRect container, UiRect target) => RectTransformUtils.ContainsRectCorners(container, target);

    /// <inheritdoc cref="RectTransformUtils.GetRelativeIntersectionArea"/>
    public static float GetRelativeIntersectionArea(this UiRect container, UiRect target) => RectTransformUtils.GetRelativeIntersectionArea(container, target);
}
