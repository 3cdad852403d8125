namespace Engine;

/// <summary>A value that changes over time, defined by keys. Before the first and after the last key it is constant.</summary>
public sealed class Curve : ICopiesItself
{
    [Authored] private Key[] _keys = [];
    private Key[]? _inOrder;

    private Curve() { }

    public Curve(params Key[] keys) => _keys = keys;

    /// <summary>The time of the last key; 0 without keys.</summary>
    public float EndTime => Keys is [.., var last] ? last.Time : 0;

    // Content can have the keys in any order. Two keys at the same time, which are a jump, keep their order.
    private Key[] Keys => _inOrder ??= [.. _keys.OrderBy(key => key.Time)];

    /// <summary>The value at a time; 0 without keys.</summary>
    public float At(float time)
    {
        var keys = Keys;
        if (keys.Length == 0)
            return 0;
        if (!(time > keys[0].Time))
            return keys[0].Value;
        for (var i = 1; i < keys.Length; i++)
        {
            if (time < keys[i].Time)
                return Between(keys[i - 1], keys[i], time);
        }

        return keys[^1].Value;
    }

    private static float Between(Key from, Key to, float time)
    {
        var length = to.Time - from.Time;
        var t = (time - from.Time) / length;
        var straight = float.Lerp(from.Value, to.Value, t);
        if (from.Out is null && to.In is null)
            return straight;
        // Both slopes bend the straight line between the keys, each mostly near its own key.
        var slope = (to.Value - from.Value) / length;
        var leaving = ((from.Out ?? slope) - slope) * length;
        var arriving = ((to.In ?? slope) - slope) * length;
        return straight + t * (1 - t) * ((1 - t) * leaving - t * arriving);
    }

    // A curve never changes, so all copies of a template share it.
    object ICopiesItself.CopyInto(CopyMap map) => this;

    /// <summary>
    /// A point of the curve, with the slopes before and after it in value per second. Without a slope, the curve goes
    /// straight to the neighbouring key.
    /// </summary>
    public readonly record struct Key(
        [field: Authored] float Time,
        [field: Authored] float Value,
        [field: Authored] float? In = null,
        [field: Authored] float? Out = null);
}
