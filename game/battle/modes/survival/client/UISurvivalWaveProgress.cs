/*
 * Writes the wave's number, the number of waves and the count of beaten units, and returns itself
 * from each setter so that calls can be chained; both unit counts are kept, because one can change
 * alone while the text shows the two together.
 */
using System.Globalization;

namespace Vortane.Core.Features.Mode.Survival.Client;

/// <summary>The number of beaten robots of the wave.</summary>
public sealed class UISurvivalWaveProgress : UISurvivalStage
{
    [Authored] private Text _unitsCounterText = null!;
    [Authored] private Text _waveIndexText = null!;
    [Authored] private Text _totalWavesCountText = null!;

    private int _deadUnitsCount;
    private int _totalUnitsCount;

    public UISurvivalWaveProgress SetTotalWaves(int wavesCount)
    {
        _totalWavesCountText.Content = wavesCount.ToString(CultureInfo.InvariantCulture);
        return this;
    }

    /// <param name="wave">From 0.</param>
    public UISurvivalWaveProgress SetCurrentWave(int wave)
    {
        // Waves count from 0 in the code but from 1 on the screen, so wave 0 is written as 1.
        _waveIndexText.Content = (wave + 1).ToString(CultureInfo.InvariantCulture);
        return this;
    }

    public UISurvivalWaveProgress SetTotalUnitsCount(int total)
    {
        _totalUnitsCount = total;
        Bar.SetMax(total);
        return ShowCount();
    }

    public UISurvivalWaveProgress SetDeadUnitsCount(int dead)
    {
        _deadUnitsCount = dead;
        Bar.SetCurrent(dead);
        return ShowCount();
    }

    private UISurvivalWaveProgress ShowCount()
    {
        _unitsCounterText.Content = $"{_deadUnitsCount}/{_totalUnitsCount}";
        return this;
    }
}
