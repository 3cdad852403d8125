namespace Vortane.Core.UI;

/// <summary>The slot of one effect: its picture fades in, and fades out shortly before the effect ends.</summary>
public sealed class UIUnitEffectItem : SceneComponent
{
    /// <summary>Seconds.</summary>
    private const float FadeTime = 0.5f;

    [Authored, Fill(From.Own | From.Children, inactive: true)] private Image _effectIcon = null!;

    /// <summary>Fades with the picture, if there is a background.</summary>
    [Authored] private CanvasGroup? _group;

    [Authored] private Ease _animationCurve = Ease.Linear;

    /// <summary>How long before its end an effect begins to fade.</summary>
    [Authored] private float _hideDuration = 2;

    private UnitEffectState? _state;
    private float _endTime;
    private Tween? _appearance, _sequence;

    /// <param name="effectState">Null empties the slot.</param>
    public void Init(UnitEffectState? effectState)
    {
        if (effectState == _state)
            return;
        _state = effectState;
        if (effectState?.Config is { } config)
        {
            Appear(effectState, config);
            return;
        }

        StopAnimations();
        _sequence = FadeTo(0, FadeTime);
    }

    public void Reset()
    {
        StopAnimations();
        _state = null;
        Show(0);
    }

    public void PlayHideAnimation()
    {
        StopAnimations();
        Show(1);
        _sequence = Disappear(_hideDuration);
    }

    protected override void Frame()
    {
        // The same effect was given again, so it lasts longer.
        if (_state is { Config: { } config } state && state.EndTime != _endTime)
            Appear(state, config);
    }

    private void Appear(UnitEffectState state, UnitEffectConfig config)
    {
        StopAnimations();
        _endTime = state.EndTime;
        _effectIcon.Sprite = config.Sprite;
        _appearance = FadeTo(1, FadeTime);
        if (float.IsFinite(config.Duration))
            _sequence = Disappear(Math.Min(_hideDuration, config.Duration)).Delayed(Math.Max(0, config.Duration - _hideDuration));
    }

    private void Show(float alpha)
    {
        if (_group is { } group)
            group.Alpha = alpha;
        else
            _effectIcon.Color = Color.White.WithAlpha(alpha);
    }

    private Tween FadeTo(float alpha, float seconds) => _group?.FadeTo(alpha, seconds) ?? _effectIcon.FadeTo(alpha, seconds);

    private Tween Disappear(float seconds) => FadeTo(0, seconds).Eased(_animationCurve);

    private void StopAnimations()
    {
        _appearance?.Kill();
        _sequence?.Kill();
    }
}
