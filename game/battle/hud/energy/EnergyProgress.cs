namespace Vortane.Core.UI.Hud;

/// <summary>Shows its value at once. A band marks the part that a slower display still has to fill.</summary>
public sealed class EnergyProgress : SceneComponent, IEnergyProgress
{
    /// <summary>Smaller differences are ignored.</summary>
    private const float LeastBand = 0.01f;

    [Authored, Fill(From.Own | From.Children, inactive: true)] private Slider _progressSlider = null!;
    [Authored] private RectMask _boostedPartMask = null!;

    /// <summary>As high as the whole display.</summary>
    [Authored] private UiRect _boostedPartTransform = null!;

    public Slider ProgressSlider => _progressSlider;

    [field: Authored] public SceneEvent Updated { get; private set; } = new();

    public void ResetProgress() => SetProgress(0);

    public void InitProgress(float ratio) => SetProgress(ratio);

    public void SetProgress(float ratio)
    {
        _progressSlider.Value = ratio;
        Updated.Invoke();
    }

    /// <summary>Marks the part between the present value and this one.</summary>
    public void SetBoostedDiapason(float targetValue)
    {
        var isShown = targetValue - _progressSlider.Value > LeastBand;
        _boostedPartMask.SceneObject.Active = isShown;
        if (isShown)
            _boostedPartMask.Top = (1 - targetValue) * _boostedPartTransform.Rect.Height;
    }

    public void SetStartBoostPart(float value) => _boostedPartMask.Bottom = _boostedPartTransform.Rect.Height * value;

    protected override void WhenEnabled() => _progressSlider.Changed.Add(SetStartBoostPart);

    protected override void WhenDisabled() => _progressSlider.Changed.Remove(SetStartBoostPart);
}
