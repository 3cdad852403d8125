/*
 * Draws an IProgress on a slider and picks one of two backgrounds by its direction. SetProgress
 * swaps the source, whose Changed event drives the drawing until RemoveProgress or destruction
 * ends it.
 */
namespace Vortane.Core.UI;

/// <summary>The hero's progress towards getting up, and whether it grows or shrinks.</summary>
public sealed class UIReanimationLayout : UILayout
{
    [Authored] private Slider _progressSlider = null!;
    [Authored] private UISmoothActivator _reanimationBackground = null!;
    [Authored] private UISmoothActivator _waitingBackground = null!;

    private IProgress? _progress;

    public void SetProgress(IProgress progress)
    {
        RemoveProgress();
        _progress = progress;
        _progress.Changed += OnProgressChanged;
    }

    public void RemoveProgress()
    {
        if (_progress is not null)
            _progress.Changed -= OnProgressChanged;
        _progress = null;
    }

    protected override void WhenDestroyed() => RemoveProgress();

    private void OnProgressChanged()
    {
        // The progress can't be null here: the handler is attached only while the field is set.
        _progressSlider.Value = _progress!.Ratio;
        ChangeColorBackground(_progress.IsIncreased);
    }

    private void ChangeColorBackground(bool isReanimating)
    {
        // Changed can come often; the activators are only touched when the direction differs from
        // the background shown.
        if (isReanimating == _reanimationBackground.IsActive)
            return;
        _reanimationBackground.SetActive(isReanimating);
        _waitingBackground.SetActive(!isReanimating);
    }
}
