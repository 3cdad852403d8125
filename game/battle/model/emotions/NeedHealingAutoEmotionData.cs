namespace Vortane.Core.Battle;

/// <inheritdoc/>
public sealed class NeedHealingAutoEmotionData : AutoEmotionData
{
    /// <summary>It appears at this share of health and below.</summary>
    [field: Authored] public float HealthRatioLimit { get; init; } = 0.3f;
}
