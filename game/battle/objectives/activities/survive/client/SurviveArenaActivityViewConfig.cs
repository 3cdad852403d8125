/*
 * Holds the authored look of pointers and countdowns, from which WaveGateIndication sets up its
 * pools.
 */
namespace Vortane.Core.Battle.Client.Activity;

public sealed class SurviveArenaActivityViewConfig : ActivityViewConfig<UIActivityPanelItem, UIActivityGoal>
{
    [field: Authored] public Sprite PointerIcon { get; private set; } = null!;

    /// <summary>Placed at a gate.</summary>
    [field: Authored] public WaveTimeIndicator TimeIndicatorTemplate { get; private set; } = null!;

    /// <summary>Shown on the screen.</summary>
    [field: Authored("uiTimeIndicatorTemplate")] public UIWaveTimeIndicator UITimeIndicatorTemplate { get; private set; } = null!;

    [field: Authored] public Color PointerBackgroundColor { get; private set; } = Color.White;

    /// <summary>
    /// Applies to each of the two pools separately, since both are built from the same pool config.
    /// </summary>
    [field: Authored] public int IndicatorPoolMaxCount { get; private set; } = 4;

    /// <summary>
    /// Zero unless authored.
    /// </summary>
    [field: Authored] public int IndicatorPoolInitialCount { get; private set; }
}
