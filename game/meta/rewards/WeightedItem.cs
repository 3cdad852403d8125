namespace Vortane.Meta.Features.Rewarding.Config;

/// <summary>One of several things to draw from.</summary>
public struct WeightedItem<T>(T item, float weight)
{
    [Authored] public T Item = item;
    [Authored] public float Weight = weight;
}
