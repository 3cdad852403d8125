namespace Engine;

internal sealed class ValueTween<T>(Func<T> get, Action<T> set, T end, double length, Func<T, T, float, T> between) : Tween
{
    private T _from = default!;

    private protected override double Length { get; } = Math.Max(length, 0);

    private protected override void Start() => _from = get();

    // The start and end values are set exactly, even if the curve has other values there.
    private protected override void Pose(double progress) =>
        set(progress <= 0 ? _from : progress >= 1 ? end : between(_from, end, Shape.At((float)progress)));
}
