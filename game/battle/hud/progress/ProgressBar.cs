namespace Vortane.Core.UI.Hud;

/// <summary>A bar with its numbers, for a value or for a time that runs out.</summary>
public sealed class ProgressBar : SceneComponent
{
    [Authored] private Text _progressText = null!;
    [Authored, Fill(From.Own | From.Children, inactive: true)] private UISmoothSlider _progressSlider = null!;

    private CancellationTokenSource? _countdown;

    /// <summary>0 to 1.</summary>
    public static float CalcProgress(float value, float maxValue) => value > 0 ? Math.Clamp(value / maxValue, 0, 1) : 0;

    public void SetProgress(float value, float maxValue)
    {
        _countdown?.Cancel();
        _progressSlider.SetMaxValue(1);
        _progressSlider.SetValue(CalcProgress(value, maxValue));
        _progressText.Content = $"{(int)value}/{(int)maxValue}";
    }

    /// <param name="time">Seconds until it is empty.</param>
    public void StartProgress(float time)
    {
        _countdown?.Cancel();
        _progressSlider.SetMaxValue(time);
        _progressSlider.SetValueForTime(time, 0);
        _progressSlider.SetValueForTime(0, time);
        ShowSeconds(time);
        _countdown = this.Every(1, () => ShowSeconds(--time));
    }

    protected override void WhenDestroyed() => _countdown?.Cancel();

    /// <summary>A second that has begun is shown until it is over.</summary>
    private void ShowSeconds(float left)
    {
        if (left > 0)
            _progressText.Content = $"{(int)MathF.Ceiling(left)} sec";
        else
            _countdown?.Cancel();
    }
}
