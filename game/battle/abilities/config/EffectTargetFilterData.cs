namespace Vortane.Core.Battle.Impact.Effect;

/// <summary>Who may be a target, and who is preferred.</summary>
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

    /// <param name="target">Mostly an <see cref="IImpactTarget"/>; anything else is of no kind.</param>
    public bool IsMatching(object? target) =>
        FilterParams.IsMatching(target) && (_orderedAvailableTypes.Length == 0 || CalcOrderIndex(target) >= 0);

    /// <summary>The place of the target's kind among the preferred ones, or -1. The lowest comes first.</summary>
    public int CalcOrderIndex(object? target) => Array.IndexOf(_orderedAvailableTypes, DetectType(target));

    internal static ImpactTargetType DetectType(object? target) => target switch
    {
        IImpactTarget itself => itself.ImpactTargetType,
        SceneObject thing => thing.Get<IImpactTarget>()?.ImpactTargetType ?? ImpactTargetType.None,
        _ => ImpactTargetType.None,
    };
}
