namespace Vortane.Core.UI;

/// <summary>A speed, or the number of helpers: as a number, and as lit marks.</summary>
public sealed class SpeedIndicator : SceneComponent
{
    [Authored, Fill(From.Own)] private CanvasGroup _canvasGroup = null!;
    [Authored] private Text _speedText = null!;

    /// <summary>They are lit from the last one on.</summary>
    [Authored] private Image[] _indicationImages = [];

    [Authored] private FadeSettings _fadeSettings;

    private Fader<CanvasGroup> _fader = null!;
    private int _speed;

    public int Speed
    {
        get => _speed;
        set
        {
            if (value != _speed)
                SetSpeed(value);
        }
    }

    public void SetSpeed(int speed)
    {
        _speed = speed;
        for (var i = 0; i < _indicationImages.Length; i++)
            _indicationImages[i].SwitchedOn = _indicationImages.Length - 1 - i < speed;
        _speedText.Content = $"{speed}";
    }

    public void Show() => _fader.Unfade();

    public void Hide() => _fader.Fade();

    protected override void WhenCreated() =>
        _fader = new(_canvasGroup, static (group, alpha, duration) => group.FadeTo(alpha, duration), _fadeSettings);

    // Keeps a speed that was set before the first frame.
    protected override void WhenStarted() => SetSpeed(_speed);
}
