using System.Globalization;

namespace Vortane.Core.Features.Mode.Survival.Client;

/// <summary>A countdown with a text and a bar, which glides from one value to the next.</summary>
public abstract class UISurvivalTimer : UISurvivalStage
{
    private const string RemainTimeParameter = "REMAIN_TIME";

    [Authored, Fill(From.Own | From.Children)] private LocalText _localizationParams = null!;

    /// <summary>
    /// Seconds for a difference of ten or more. For a smaller difference it is shorter, down to the minimum below.
    /// </summary>
    [Authored] private float _maxAnimationDuration = 0.5f;

    [Authored] private float _minAnimationDuration = 0.1f;
    [Authored] private Ease _animationEase = Ease.OutQuad;

    /// <summary>Seconds; a larger difference is shown at once.</summary>
    [Authored] private float _immediateUpdateThreshold = 5;

    // A new value comes in every frame, so there is no tween for each.
    private float _startTime;
    private float _targetTime;
    private float _animationDuration;
    private float _elapsed;
    private int _writtenTime = -1;

    /// <summary>Seconds.</summary>
    public float CurrentDisplayTime { get; private set; }

    protected LocalText LocalizationParams => _localizationParams;

    public UISurvivalTimer SetMaxTime(float max)
    {
        Bar.SetMax(max);
        return this;
    }

    public UISurvivalTimer SetCurrentTime(float current)
    {
        _targetTime = current;
        var difference = MathF.Abs(current - CurrentDisplayTime);
        // While it was hidden, no player has seen its old value: it must not count up from there.
        if (difference > _immediateUpdateThreshold || IsHidden)
        {
            Show(current);
            return this;
        }

        _startTime = CurrentDisplayTime;
        _elapsed = 0;
        _animationDuration = float.Lerp(_minAnimationDuration, _maxAnimationDuration, MathF.Min(difference / 10, 1));
        return this;
    }

    protected override void Frame()
    {
        if (CurrentDisplayTime == _targetTime)
            return;
        _elapsed += World.Clock.Delta;
        Show(_elapsed < _animationDuration ? float.Lerp(_startTime, _targetTime, _animationEase.At(_elapsed / _animationDuration)) : _targetTime);
    }

    /// <summary>The whole seconds to write.</summary>
    protected abstract int Round(float seconds);

    private void Show(float seconds)
    {
        CurrentDisplayTime = seconds;
        Bar.SetCurrent(seconds);
        var whole = Round(seconds);
        if (whole == _writtenTime)
            return;
        _writtenTime = whole;
        _localizationParams.Set(RemainTimeParameter, whole.ToString("00", CultureInfo.InvariantCulture));
    }
}
