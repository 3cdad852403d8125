namespace Vortane.Core.Battle.Client.Activity;

/// <summary>The countdown of a gate among the bars on the screen.</summary>
public sealed class UIWaveTimeIndicator : UIBarPanelItem, IWaveTimeIndicator, IPoolObject
{
    [Authored, Fill(From.Own | From.Children)] private WaveTimeIndicator _indicator = null!;

    public void Indicate(TimeSpan time) => _indicator.Indicate(time);

    public void Indicate(float seconds) => _indicator.Indicate(seconds);

    public void OnGet() => _indicator.OnGet();

    public void OnRelease() => _indicator.OnRelease();
}
