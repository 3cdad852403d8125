/*
 * Gathers the widgets of the survival panel in one component, through which
 * SurvivalPanelController reaches them; it has no logic of its own, and the private setters keep
 * other classes from replacing a widget.
 */
namespace Vortane.Core.Features.Mode.Survival.Client;

/// <summary>The state of the battle: waiting for players, before a wave, in it, after it.</summary>
public sealed class UISurvivalModePanel : SceneComponent
{
    [field: Authored, Fill(From.Children)] public UISurvivalMatchmakingTimer MatchmakingTimer { get; private set; } = null!;

    [field: Authored, Fill(From.Children)] public UISurvivalWaveTimer WaveTimer { get; private set; } = null!;

    [field: Authored, Fill(From.Children)] public UISurvivalWaveProgress WaveProgress { get; private set; } = null!;

    [field: Authored, Fill(From.Children)] public UISurvivalWaveDestroyedNotification WaveDestroyedNotification { get; private set; } = null!;

    [field: Authored, Fill(From.Children)] public UISurvivalKillRemainingEnemies KillRemainingEnemies { get; private set; } = null!;
}
