namespace Vortane.Meta.Features.Rewarding.Config;

/// <summary>One of several things to draw from.</summary>
public sealed class WeightedItem<T>
{
    [Authored] public T Item = default!;
    [Authored] public float Weight;
}
