namespace Vortane.Core.Battle.Impact.Effect;

/// <summary>The places at which an effect happens.</summary>
public sealed class EffectTargetData
{
    [Authored] private EffectTargetFilterData _filterData = new();
    [Authored] private EffectTargetDetectionData _detectionData = new();

    public enum TargetType
    {
        /// <summary>At the caster.</summary>
        Self = 0,

        /// <summary>At the targets that it finds.</summary>
        Filtered = 1,

        /// <summary>At the offset of the area from the caster.</summary>
        NoAim = 2,
    }

    [field: Authored] public TargetType Type { get; init; }

    public EffectTargetFilterData? FilterData => IsFilteredUsed ? _filterData : null;

    public EffectTargetDetectionData? DetectionData => IsFilteredUsed ? _detectionData : null;

    public bool IsFilteredUsed => Type == TargetType.Filtered;
}
