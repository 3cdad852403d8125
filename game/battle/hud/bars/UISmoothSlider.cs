namespace Vortane.Core.UI;

/// <summary>A bar that glides to each new value. A newer value takes over from where the bar is.</summary>
public sealed class UISmoothSlider : SceneComponent
{
    [Authored, Fill(From.Own)] private Slider _slider = null!;

    /// <summary>Seconds.</summary>
    [Authored] private float _transiteDuration;

    private Tween? _tween;

    public void SetValue(float current) => SetValueForTime(current, _transiteDuration);

    public void SetMaxValue(float value) => _slider.Max = value;

    public void SetValueForTime(float current, float time)
    {
        _tween?.Kill();
        _tween = null;
        if (time <= 0)
            _slider.Value = current;
        else
            _tween = World.Tweens.To(() => _slider.Value, value => _slider.Value = value, current, time, _slider);
    }
}
