/*
 * Builds tweens that move, scale or turn a transform, and hands them to the tweens of its world,
 * which run them. The getter is read when a tween starts, not when it is created, and the setter
 * is called for each new value. The transform is also the target, by which KillAll and CompleteAll
 * find the tween.
 */
namespace Engine;

public static class TransformTweens
{
    public static Tween MoveTo(this Transform target, Vector3 end, double seconds) =>
        target.World.Tweens.To(() => target.Position, value => target.Position = value, end, seconds, target);

    public static Tween MoveLocalTo(this Transform target, Vector3 end, double seconds) =>
        target.World.Tweens.To(() => target.LocalPosition, value => target.LocalPosition = value, end, seconds, target);

    /// <summary>
    /// The setter reads the other axes afresh each time, so tweens of X, Y and Z can run together.
    /// </summary>
    public static Tween MoveLocalXTo(this Transform target, float end, double seconds) =>
        target.World.Tweens.To(() => target.LocalPosition.X, value => target.LocalPosition = target.LocalPosition with { X = value }, end, seconds, target);

    public static Tween MoveLocalYTo(this Transform target, float end, double seconds) =>
        target.World.Tweens.To(() => target.LocalPosition.Y, value => target.LocalPosition = target.LocalPosition with { Y = value }, end, seconds, target);

    public static Tween MoveLocalZTo(this Transform target, float end, double seconds) =>
        target.World.Tweens.To(() => target.LocalPosition.Z, value => target.LocalPosition = target.LocalPosition with { Z = value }, end, seconds, target);

    public static Tween ScaleTo(this Transform target, Vector3 end, double seconds) =>
        target.World.Tweens.To(() => target.LocalScale, value => target.LocalScale = value, end, seconds, target);

    public static Tween ScaleTo(this Transform target, float end, double seconds) => target.ScaleTo(new Vector3(end), seconds);

    /// <summary>
    /// Slerp takes the shorter way, so a turn of more than 180 degrees runs the other way round.
    /// </summary>
    public static Tween RotateTo(this Transform target, Vector3 eulerAngles, double seconds) =>
        target.World.Tweens.To(() => target.LocalRotation, value => target.LocalRotation = value, Angles.FromEuler(eulerAngles), seconds, target);

    /// <summary>Moves in a straight line to a local position, plus an arc of the given height.</summary>
    public static Tween JumpTo(this Transform target, Vector3 end, float power, double seconds)
    {
        // Shared by both lambdas: filled at the start, after any delay, and again after a restart.
        var from = Vector3.Zero;
        // The tween only runs from 0 to 1. The arc is 0 at both ends and peaks halfway: with power
        // 2, value 0.5 adds 2 and 0.25 adds 1.5.
        return target.World.Tweens.To(
            () =>
            {
                from = target.LocalPosition;
                return 0f;
            },
            value => target.LocalPosition = Vector3.Lerp(from, end, value) + new Vector3(0, 4 * power * value * (1 - value), 0),
            1f, seconds, target);
    }
}
