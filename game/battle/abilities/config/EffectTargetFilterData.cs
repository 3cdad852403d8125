namespace Vortane.Core.Battle.Impact.Effect;

/// <summary>Which targets are possible, and which are preferred.</summary>
public sealed class EffectTargetFilterData
{
    [Authored] private ImpactTargetType[] _orderedAvailableTypes = [];

    [field: Authored] public UnitFilterParams FilterParams { get; init; } = new();

    /// <summary>In order of preference; empty allows every kind.</summary>
    public IReadOnlyList<ImpactTargetType> OrderedAvailableTypes
    {
        get => _orderedAvailableTypes;
        init => _orderedAvailableTypes = [.. value];
    }

    /// <param name="target">Usually an <see cref="IImpactTarget"/>; anything else belongs to no kind.</param>
    public bool IsMatching(object? target) =>
        FilterParams.IsMatching(target) && (_orderedAvailableTypes.Length == 0 || CalcOrderIndex(target) >= 0);

    /// <summary>The index of the target's kind in the order of preference, or -1. The lowest comes first.</summary>
    public int CalcOrderIndex(object? target) => Array.IndexOf(_orderedAvailableTypes, DetectType(target));

    internal static ImpactTargetType DetectType(object? target) => target switch
    {
        IImpactTarget itself => itself.ImpactTargetType,
        SceneObject thing => thing.Get<IImpactTarget>()?.ImpactTargetType ?? ImpactTargetType.None,
        _ => ImpactTargetType.None,
    };
}
