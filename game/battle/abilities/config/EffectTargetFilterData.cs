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
}
