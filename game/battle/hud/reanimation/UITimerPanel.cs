/*
 * Writes the time left on a timer into two texts at each tick. SetTimer swaps the timer and shows
 * the texts, or hides them for null; SetVisible alone leaves the timer attached, so the contents
 * stay current while hidden.
 */
namespace Vortane.Core.UI;

/// <summary>A countdown in minutes and seconds, seen while there is one.</summary>
public sealed class UITimerPanel : SceneComponent
{
    [Authored] private Text _minutes = null!;
    [Authored] private Text _seconds = null!;

    /// <summary>Shown and hidden with the countdown.</summary>
    [Authored, Fill(From.Children, inactive: true)] private Text[] _texts = null!;

    [Authored] private string _timeFormat = "00";

    private IReadOnlyTimer? _timer;

    public void SetTimer(IReadOnlyTimer? timer)
    {
        // Without this, two timers would write into the same texts.
        if (_timer is not null)
            _timer.Ticked -= OnTicked;
        _timer = timer;
        if (_timer is not null)
            _timer.Ticked += OnTicked;
        SetVisible(_timer is not null);
    }

    public void SetVisible(bool isVisible)
    {
        foreach (var text in _texts)
            text.SwitchedOn = isVisible;
    }

    public void SetColor(Color color)
    {
        foreach (var text in _texts)
            text.Color = color;
    }

    protected override void WhenDestroyed() => SetTimer(null);

    private void OnTicked()
    {
        // With 65 seconds left and the format "00", the texts read "01" and "05".
        _minutes.Content = _timer!.Left.Minutes.ToString(_timeFormat);
        _seconds.Content = _timer.Left.Seconds.ToString(_timeFormat);
    }
}
