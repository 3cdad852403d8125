/*
 * Makes a second fill image glide after the slider's value, by comparing the two in Frame. After
 * starting a glide it waits for _animationDelay before it compares again.
 */
namespace Vortane.Core.UI;

/// <summary>Shows the lost part of a bar for a moment behind it.</summary>
public sealed class BarDecreaseAnimation : SceneComponent
{
    [Authored] private Image _damagedFill = null!;
    [Authored] private Slider _slider = null!;
    [Authored] private float _animationDuration = 1;
    [Authored] private float _animationDelay = 0.5f;

    private float _delayTime;

    protected override void WhenStarted() => _delayTime = 0;

    protected override void Frame()
    {
        if (_delayTime < _animationDelay)
        {
            _delayTime += World.Clock.Delta;
            return;
        }

        if (_damagedFill.Fill.Near(_slider.Value))
            return;
        // Without this reset, a new glide would start in every frame until the fill arrives.
        _delayTime = 0;
        _damagedFill.FillTo(_slider.Value, _animationDuration);
    }
}
