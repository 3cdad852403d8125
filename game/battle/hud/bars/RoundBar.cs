namespace Vortane.Core.UI;

/// <summary>Shows a slider's value as a ring.</summary>
public sealed class RoundBar : SceneComponent
{
    [Authored, Fill(From.Own | From.Parents)] private Slider _slider = null!;
    [Authored, Fill(From.Own)] private Image _ring = null!;

    /// <summary>The slider shows the missing part.</summary>
    [Authored] private bool _isMissing;

    protected override void WhenEnabled()
    {
        _slider.Changed.Add(Show);
        Show(_slider.Value);
    }

    protected override void WhenDisabled() => _slider.Changed.Remove(Show);

    private void Show(float value) => _ring.Fill = _isMissing ? 1 - value : value;
}
