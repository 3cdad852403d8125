/*
 * Binds a slider and two texts to a replaceable source of progress. Assigning Progress moves the
 * event subscription from the old source to the new one and draws its values at once; after that,
 * each change event redraws everything through Refresh. Refresh reads the maximum from the current
 * source, so it may run only while _progress is set.
 */
using System.Globalization;

namespace Vortane.Core.Battle.Client.Activity.UI;

/// <summary>The progress of an activity, as a bar and as numbers. The last values stay when the progress is removed.</summary>
public sealed class UIActivityProgress : SceneComponent
{
    [Authored, Fill(From.Own | From.Children)] private UISmoothSlider _slider = null!;
    [Authored] private Text _maxValueText = null!;
    [Authored] private Text _valueText = null!;

    private IProgress? _progress;

    public interface IProgress
    {
        /// <summary>With the old and the new value.</summary>
        event Action<int, int>? CurrentValueChanged;

        int CurrentValue { get; }

        int MaxValue { get; }
    }

    public IProgress? Progress
    {
        get => _progress;
        set
        {
            if (_progress == value)
                return;
            if (_progress is { } last)
            {
                // Draws the final values before letting go. This has to come before _progress is
                // replaced, because Refresh takes the maximum from that field.
                Refresh(last.CurrentValue);
                last.CurrentValueChanged -= OnCurrentValueChanged;
            }

            _progress = value;
            if (value is null)
                return;
            value.CurrentValueChanged += OnCurrentValueChanged;
            Refresh(value.CurrentValue);
        }
    }

    private void OnCurrentValueChanged(int oldValue, int newValue) => Refresh(newValue);

    private void Refresh(int value)
    {
        // The maximum has no event of its own, so a new one appears with the next change of the
        // value. For 3 of 5 the texts become "3" and "5".
        var max = _progress!.MaxValue;
        _slider.SetMaxValue(max);
        _slider.SetValue(value);
        _maxValueText.Content = max.ToString(CultureInfo.InvariantCulture);
        _valueText.Content = value.ToString(CultureInfo.InvariantCulture);
    }
}
