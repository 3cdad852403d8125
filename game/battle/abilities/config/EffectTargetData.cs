namespace Vortane.Core.Battle.Impact.Effect;

/// <summary>At which places an effect happens.</summary>
public sealed class EffectTargetData
{
    [Authored] private EffectTargetFilterData _filterData = new();
    [Authored] private EffectTargetDetectionData _detectionData = new();

    public enum TargetType
    {
        /// <summary>Where the caster is.</summary>
        Self = 0,

        /// <summary>Where those are that it finds.</summary>
        Filtered = 1,

        /// <summary>So far from the caster as the area's offset says.</summary>
        NoAim = 2,
    }

    [field: Authored] public TargetType Type { get; init; }

    public EffectTargetFilterData? FilterData => IsFilteredUsed ? _filterData : null;

    public EffectTargetDetectionData? DetectionData => IsFilteredUsed ? _detectionData : null;

    public bool IsFilteredUsed => Type == TargetType.Filtered;
}
