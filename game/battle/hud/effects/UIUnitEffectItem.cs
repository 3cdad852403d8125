namespace Vortane.Core.UI;

/// <summary>The place of one effect: its picture fades in, and out when the effect nears its end.</summary>
public sealed class UIUnitEffectItem : SceneComponent
{
    /// <summary>Seconds.</summary>
    private const float FadeTime = 0.5f;

    private static readonly Color ResetColor = Color.White.WithAlpha(0);

    [Authored, Fill(From.Own | From.Children, inactive: true)] private Image _effectIcon = null!;
    [Authored] private Ease _animationCurve = Ease.Linear;

    /// <summary>So long before its end an effect begins to fade.</summary>
    [Authored] private float _hideDuration = 2;

    private UnitEffectState? _state;
    private Tween? _appearance, _sequence;

    /// <param name="effectState">None empties the place.</param>
    public void Init(UnitEffectState? effectState)
    {
        if (effectState == _state)
            return;
        _state = effectState;
        StopAnimations();
        if (effectState?.Config is not { } config)
        {
            _sequence = _effectIcon.FadeTo(0, FadeTime);
            return;
        }

        _effectIcon.Sprite = config.Sprite;
        _appearance = _effectIcon.FadeTo(1, FadeTime);
        if (float.IsFinite(config.Duration))
            _sequence = Disappear(Math.Min(_hideDuration, config.Duration)).Delayed(Math.Max(0, config.Duration - _hideDuration));
    }

    public void Reset()
    {
        StopAnimations();
        _state = null;
        _effectIcon.Color = ResetColor;
    }

    public void PlayHideAnimation()
    {
        StopAnimations();
        _effectIcon.Color = Color.White;
        _sequence = Disappear(_hideDuration);
    }

    private Tween Disappear(float seconds) => _effectIcon.FadeTo(0, seconds).Eased(_animationCurve);

    private void StopAnimations()
    {
        _appearance?.Kill();
        _sequence?.Kill();
    }
}
