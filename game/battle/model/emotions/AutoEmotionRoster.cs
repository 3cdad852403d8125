/*
 * Holds the authored settings that UnitNetworkEmotion.Initialize passes to its activators, one
 * entry for each kind of trigger.
 */
namespace Vortane.Core.Battle;

/// <summary>The emotions that appear by themselves.</summary>
public sealed class AutoEmotionRoster : Asset
{
    [field: Authored] public NeedHealingAutoEmotionData NeedHealing { get; init; } = null!;

    [field: Authored] public AutoEmotionData KnockedDown { get; init; } = null!;

    [field: Authored] public AutoEmotionData HoldPoint { get; init; } = null!;

    /// <summary>
    /// Typed by unit, so a hero without its own version gets the common Config.
    /// </summary>
    [field: Authored] public EmotionByUnitData UltimateCharged { get; init; } = null!;

    [field: Authored] public EmotionByUnitData UltimateStarted { get; init; } = null!;
}
