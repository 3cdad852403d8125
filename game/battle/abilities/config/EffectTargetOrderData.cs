namespace Vortane.Core.Battle.Impact.Effect;

/// <summary>Kinds of targets in order of preference; all others are excluded.</summary>
public sealed class EffectTargetOrderData
{
    [Authored] private ImpactTargetType[] _order = [];

    public IReadOnlyList<ImpactTargetType> Order
    {
        get => _order;
        init => _order = [.. value];
    }

    public bool IsMatching(object? target) => CalcOrderIndex(target) >= 0;

    public int CalcOrderIndex(object? target) => Array.IndexOf(_order, EffectTargetFilterData.DetectType(target));
}
