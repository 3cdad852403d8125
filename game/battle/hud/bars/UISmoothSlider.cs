namespace Vortane.Core.UI;

/// <summary>A bar that glides to each new value, even if the values change quickly.</summary>
public sealed class UISmoothSlider : SceneComponent
{
    [Authored, Fill(From.Own)] private Slider _slider = null!;

    /// <summary>Seconds.</summary>
    [Authored] private float _transiteDuration;

    private float _target;
    private float _speed;

    public void SetValue(float current) => SetValueForTime(current, _transiteDuration);

    public void SetMaxValue(float value) => _slider.Max = value;

    public void SetValueForTime(float current, float time)
    {
        _target = current;
        // Frequent changes must not slow it down each time.
        _speed = time > 0 ? Math.Max(_speed, Math.Abs(current - _slider.Value) / time) : 0;
        if (_speed == 0)
            _slider.Value = current;
    }

    protected override void Frame()
    {
        if (_speed == 0)
            return;
        var (left, step) = (_target - _slider.Value, _speed * World.Clock.Delta);
        if (Math.Abs(left) > step)
        {
            _slider.Value += MathF.CopySign(step, left);
            return;
        }

        _slider.Value = _target;
        _speed = 0;
    }
}
