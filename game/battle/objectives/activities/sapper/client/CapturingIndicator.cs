/*
 * Crossfades two sprites on the ground of an area and passes capture progress and speed on to a
 * bar and a speed indicator. WhenCreated builds the faders that every change of look goes through,
 * so State, Show and Hide can only be used after it; WhenStarted then shows the indicator. While
 * it is hidden, a new State is stored but not drawn.
 */
namespace Vortane.Core.Battle.Client.Activity.Activities.SapperActivity;

/// <summary>The ground of an area: it has one look while no hero is inside and another while one is.</summary>
public sealed class CapturingIndicator : SceneComponent
{
    [Authored] private SpriteRenderer _areaSprite = null!;
    [Authored] private FadeSettings _areaSpriteFadeSettings;
    [Authored] private SpriteRenderer _capturedAreaSprite = null!;
    [Authored, Fill(From.Own | From.Children)] private SpeedIndicator _captureSpeedIndicator = null!;
    [Authored, Fill(From.Own | From.Children)] private Bar _captureProgressBar = null!;
    [Authored] private FadeSettings _capturedAreaSpriteFadeSettings;

    private Fader<SpriteRenderer> _areaSpriteFader = null!;
    private Fader<SpriteRenderer> _capturedAreaSpriteFader = null!;
    private IndicatorState _state;
    private bool _isHidden;

    public enum IndicatorState : byte
    {
        /// <summary>No hero is inside.</summary>
        Uncaptured = 0,
        Captured = 1,
    }

    public IndicatorState State
    {
        get => _state;
        set
        {
            // Stored even while hidden, so that the next Show draws the latest state. Drawing it
            // now would bring a sprite back.
            _state = value;
            if (!_isHidden)
                ApplyState();
        }
    }

    public float Radius { get; private set; }

    public float CaptureMaxProgress
    {
        get => _captureProgressBar.Max;
        set => _captureProgressBar.SetMax(value);
    }

    public float CaptureProgress
    {
        get => _captureProgressBar.Current;
        set => _captureProgressBar.SetCurrent(value);
    }

    public int CaptureSpeed
    {
        get => _captureSpeedIndicator.Speed;
        set => _captureSpeedIndicator.Speed = value;
    }

    public void SetRadius(float value)
    {
        Radius = value;
        // The sprites span the whole circle: a radius of 3 gives both a size of 6 by 6.
        _areaSprite.DrawSize = _capturedAreaSprite.DrawSize = new Vector2(2 * value);
    }

    public void Show()
    {
        _isHidden = false;
        _areaSpriteFader.Unfade();
        // Comes last, so that the stored state decides which of the two sprites stays visible.
        ApplyState();
    }

    public void Hide()
    {
        _isHidden = true;
        _captureSpeedIndicator.Hide();
        _areaSpriteFader.Fade();
        _capturedAreaSpriteFader.Fade();
    }

    protected override void WhenCreated()
    {
        _areaSpriteFader = new(_areaSprite, Fade, _areaSpriteFadeSettings);
        _capturedAreaSpriteFader = new(_capturedAreaSprite, Fade, _capturedAreaSpriteFadeSettings);
    }

    protected override void WhenStarted() => Show();

    private static Tween Fade(SpriteRenderer sprite, float alpha, float duration) => sprite.FadeTo(alpha, duration);

    private void ApplyState()
    {
        // The two faders get opposite values, so one sprite fades out while the other appears.
        var isCaptured = _state == IndicatorState.Captured;
        _areaSpriteFader.SetFaded(isCaptured);
        _capturedAreaSpriteFader.SetFaded(!isCaptured);
        if (isCaptured)
            _captureSpeedIndicator.Show();
        else
            _captureSpeedIndicator.Hide();
    }
}
