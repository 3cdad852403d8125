namespace Vortane.Core.UI.Screens;

/// <summary>One wave of a mission in the campaign's list.</summary>
public class UICampaignWaveContainer : SceneComponent
{
    [Authored] protected SceneObject Check = null!;
    [Authored] protected UICampaignWaveSerif Serif = null!;
    [Authored] protected LocalText WaveParams = null!;

    public int WaveIndex { get; private set; }

    public void SetWave(int waveIndex)
    {
        WaveIndex = waveIndex;
        WaveParams.Set("INDEX", (waveIndex + 1).ToString());
    }

    public virtual void SetCompleted(bool isCompleted) => ShowMark(!isCompleted);

    /// <summary>Shows either the wave's mark on the bar, or the check mark for a completed wave.</summary>
    protected void ShowMark(bool isOpen)
    {
        Serif.SceneObject.Active = isOpen;
        Check.Active = !isOpen;
    }
}
