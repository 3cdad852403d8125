namespace Vortane.Core.Battle;

public sealed class EmotionByUnit
{
    /// <summary>The identifier of the hero's unit config.</summary>
    [field: Authored("unitId")] public string Unit { get; init; } = null!;

    [field: Authored] public UnitEmotionConfig Emotion { get; init; } = null!;
}
