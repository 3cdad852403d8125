namespace Vortane.Core.Features.Mode.Survival.Shared;

/// <summary>How far a battle of waves has come.</summary>
public sealed class SurvivalModeState : BattleModeState
{
    [Authored, Fill(From.Children, inactive: true)] private SurvivalWaveState _wave = null!;

    /// <summary>One for all waves.</summary>
    public SurvivalWaveState Wave => _wave;
}
