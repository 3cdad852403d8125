namespace Vortane.Core.Battle;

/// <summary>An emotion that appears by itself, and how long it waits before it can appear again.</summary>
public class AutoEmotionData
{
    [field: Authored] public UnitEmotionConfig Config { get; init; } = null!;

    /// <summary>Seconds.</summary>
    [field: Authored] public float Cooldown { get; init; } = 3;
}
