namespace Vortane.Infrastructure;

/// <summary>Fades something out and in. A new fade first completes the running one, including its callback.</summary>
public sealed class Fader<T>
{
    private readonly T _fadeable;
    private readonly DoFade _doFade;
    private readonly FadeSettings _settings;
    private Tween? _tweener;

    public Fader(T fadeable, DoFade doFade, FadeSettings settings)
    {
        ThrowHelper.ThrowIfArgumentNullOrDefault(fadeable, nameof(fadeable));
        ThrowHelper.ThrowIfArgumentNullOrDefault(doFade, nameof(doFade));
        _fadeable = fadeable;
        _doFade = doFade;
        _settings = settings;
    }

    /// <summary>Starts a tween of the alpha and returns it.</summary>
    public delegate Tween DoFade(T fadeable, float targetAlpha, float duration);

    public void Fade(Action? completeCallback = null) => Start(_settings.FadedTargetAlpha, _settings.FadeDuration, completeCallback);

    public void Unfade(Action? completeCallback = null) => Start(_settings.UnfadedTargetAlpha, _settings.UnfadeDuration, completeCallback);

    private void Start(float targetAlpha, float duration, Action? completeCallback)
    {
        _tweener?.Complete();
        // Completing it may have started another one in its callback.
        _tweener?.Kill();
        _tweener = _doFade(_fadeable, targetAlpha, duration);
        if (completeCallback is not null)
            _tweener.OnEnd(completeCallback);
    }
}
