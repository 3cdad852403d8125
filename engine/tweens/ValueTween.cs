namespace Engine;

internal sealed class ValueTween<T>(Func<T> get, Action<T> set, T end, double length, Func<T, T, float, T> between) : Tween
{
    private T _from = default!;

    internal override double Length { get; } = Math.Max(length, 0);

    private protected override void Start() => _from = get();

    private protected override void MoveTo(double time, int round, bool backwards)
    {
        var progress = Length > 0 ? (float)(time / Length) : 1;
        if (backwards)
            progress = 1 - progress;
        // The end is exactly the end, whatever a curve says about it.
        set(progress >= 1 ? end : between(_from, end, Shape.At(progress)));
    }
}
