/*
 * Hands the tweens of the target's own world a getter and a setter for one property, the end
 * value, the duration in seconds and the target itself, and returns the resulting tween.
 */
namespace Engine;

/// <summary>Tweens for visible properties. Each belongs to the object that it changes.</summary>
public static class CanvasTweens
{
    public static Tween FadeTo(this CanvasGroup target, float alpha, double seconds) =>
        target.World.Tweens.To(() => target.Alpha, value => target.Alpha = value, alpha, seconds, target);

    /// <summary>
    /// The setter reads the current colour again for each value and replaces only alpha, so red,
    /// green or blue changed meanwhile is kept.
    /// </summary>
    public static Tween FadeTo(this Graphic target, float alpha, double seconds) =>
        target.World.Tweens.To(() => target.Color.A, value => target.Color = target.Color.WithAlpha(value), alpha, seconds, target);

    public static Tween ColorTo(this Graphic target, Color color, double seconds) =>
        target.World.Tweens.To(() => target.Color, value => target.Color = value, color, seconds, target);

    public static Tween FadeTo(this SpriteRenderer target, float alpha, double seconds) =>
        target.World.Tweens.To(() => target.Color.A, value => target.Color = target.Color.WithAlpha(value), alpha, seconds, target);

    /// <summary>
    /// This writes the whole colour, alpha included, so a FadeTo running on the same renderer
    /// competes with it.
    /// </summary>
    public static Tween ColorTo(this SpriteRenderer target, Color color, double seconds) =>
        target.World.Tweens.To(() => target.Color, value => target.Color = value, color, seconds, target);

    public static Tween FillTo(this Image target, float fill, double seconds) =>
        target.World.Tweens.To(() => target.Fill, value => target.Fill = value, fill, seconds, target);

    public static Tween PivotTo(this UiRect target, Vector2 end, double seconds) =>
        target.World.Tweens.To(() => target.Pivot, value => target.Pivot = value, end, seconds, target);
}
