namespace Vortane.Core.UI.Hud;

/// <summary>The components that show a mission's time by the battle's clock.</summary>
public sealed class UIMissionTimerController : SceneComponent
{
    [field: Authored, Fill(From.Own)] public UIMissionTimer UiTimer { get; private set; } = null!;

    [field: Authored, Fill(From.Own)] public UIMissionTimerUpdater UiTimerUpdater { get; private set; } = null!;

    /// <summary>What the clock shows when the mode begins.</summary>
    [field: Authored] public TimeSpan TimerOffset { get; private set; }

    [field: Authored] public BattleModeState ModeState { get; private set; } = null!;
}
