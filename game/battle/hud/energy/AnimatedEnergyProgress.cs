namespace Vortane.Core.UI.Hud;

/// <summary>Glides to its value, and shows the target value meanwhile.</summary>
public sealed class AnimatedEnergyProgress : Component, IEnergyProgress
{
    [Authored, Fill(From.Own)] private EnergyProgress _progress = null!;

    /// <summary>With 0 or less it changes at once.</summary>
    [Authored] private float _progressPerSecond = 1;

    /// <summary>How much faster it falls than it rises.</summary>
    [Authored] private float _redutionSpeedMod = 1;

    // Energy changes in every step of the server, so there is no tween for each change.
    private float? _target;

    public SceneEvent Updated => _progress.Updated;

    public void ResetProgress() => SetProgress(0);

    public void InitProgress(float ratio)
    {
        StopAnimation();
        _progress.SetProgress(ratio);
    }

    public void SetProgress(float ratio)
    {
        if (!IsWorking || _progressPerSecond <= 0)
        {
            InitProgress(ratio);
            return;
        }

        _target = ratio;
        _progress.SetBoostedDiapason(ratio);
    }

    public void StopAnimation() => _target = null;

    protected override void OnDisabled() => StopAnimation();

    protected override void Frame()
    {
        if (_target is not { } target)
            return;
        var slider = _progress.ProgressSlider;
        var way = _progressPerSecond * World.Clock.Delta;
        slider.Value = target < slider.Value
            ? Math.Max(slider.Value - way * _redutionSpeedMod, target)
            : Math.Min(slider.Value + way, target);
        if (slider.Value != target)
            return;
        StopAnimation();
        _progress.SetBoostedDiapason(target);
    }
}
