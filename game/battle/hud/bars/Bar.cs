namespace Vortane.Core.UI;

/// <summary>The remaining amount of a value, such as health. When it is empty, it fades away.</summary>
public sealed class Bar : SceneComponent
{
    [Authored, Fill(From.Own | From.Children, inactive: true)] private Slider _slider = null!;
    [Authored, Fill(From.Own | From.Children, inactive: true)] private AnimatedFader _fader = null!;
    [Authored, Fill(From.Own | From.Children, inactive: true)] private BarColor _color = null!;

    /// <summary>The slider's value for an empty bar: its round ends need some room.</summary>
    [Authored] private float _minSliderValue = 0.08f;

    [Authored] private float _maxSliderValue = 0.92f;

    /// <summary>Raised after every refresh, even if nothing has changed.</summary>
    [field: Authored] public SceneEvent Updated { get; private set; } = new();

    public float Max { get; private set; }

    public float Current { get; private set; }

    public bool IsVisible => Ratio > 0;

    public float Ratio => Max > 0 ? Current / Max : 0;

    public float Diapason => _maxSliderValue - _minSliderValue;

    public AnimatedFader Fader => _fader;

    public BarColor Color => _color;

    public void SetCurrent(float current) => Set(current, Max);

    public void SetMax(float max) => Set(Current, max);

    public void Set(float current, float max)
    {
        (Current, Max) = (current, max);
        UpdateBar();
    }

    public void SetInvincibleState(bool isInvincible) => _color.UpdateBarState(isInvincible);

    private void UpdateBar()
    {
        if (IsVisible)
            _fader.Unfade();
        else
            _fader.Fade();
        _slider.Value = _minSliderValue + Ratio * Diapason;
        Updated.Invoke();
    }
}
