/*
 * Adds the wave's number, the number of waves and a boss label to the countdown that
 * UISurvivalTimer runs.
 */
using System.Globalization;

namespace Vortane.Core.Features.Mode.Survival.Client;

/// <summary>The countdown to the next wave.</summary>
public sealed class UISurvivalWaveTimer : UISurvivalTimer
{
    private const string WaveIndexParameter = "WAVE_INDEX";
    private const string WavesCountParameter = "WAVES_COUNT";

    [Authored] private SceneObject _bossLabel = null!;

    /// <param name="waveIndex">From 0.</param>
    public UISurvivalWaveTimer SetWave(int waveIndex, bool isBoss)
    {
        LocalizationParams.Set(WaveIndexParameter, (waveIndex + 1).ToString(CultureInfo.InvariantCulture));
        _bossLabel.Active = isBoss;
        return this;
    }

    public UISurvivalWaveTimer SetTotalWaves(int wavesCount)
    {
        LocalizationParams.Set(WavesCountParameter, wavesCount.ToString(CultureInfo.InvariantCulture));
        return this;
    }

    /// <summary>
    /// Rounds to the nearest second, with halves upwards: 2.5 gives 3 and 0.5 gives 1, but 0.4
    /// gives 0. SurvivalPanelController bases the moment of its fade on this.
    /// </summary>
    protected override int Round(float seconds) => (int)MathF.Round(seconds, MidpointRounding.AwayFromZero);
}
