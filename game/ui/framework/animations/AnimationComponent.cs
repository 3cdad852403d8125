namespace Vortane.Core.UI.Animations;

/// <summary>
/// The base of all animations on the screen. A new start stops the running animation first, which restores the original
/// state.
/// </summary>
public abstract class AnimationComponent : Component
{
    /// <summary>The heading of the three events in an editor.</summary>
    public const string EventsFoldoutName = "Animation Events";

    /// <summary>Raised when it has begun, or has jumped to its end.</summary>
    [field: Authored] public SceneEvent Played { get; private set; } = new();

    /// <summary>Raised at every stop, even if nothing was running.</summary>
    [field: Authored] public SceneEvent Stopped { get; private set; } = new();

    [field: Authored] public SceneEvent Finished { get; private set; } = new();

    /// <summary>Does nothing while the component is switched off.</summary>
    [Callable]
    public void Play()
    {
        if (!this.Exists() || !IsEnabled)
            return;
        Stop();
        OnPlaying();
        Played.Invoke();
    }

    /// <summary>Jumps to the end.</summary>
    [Callable]
    public void PlayDiscrete()
    {
        if (!this.Exists() || !IsEnabled)
            return;
        Stop();
        OnPlayingInstantly();
        Played.Invoke();
        Finished.Invoke();
    }

    [Callable]
    public void Stop()
    {
        OnStopping();
        Stopped.Invoke();
    }

    protected override void OnDisabled() => Stop();

    /// <summary>Starts the run; overrides have to raise <see cref="Finished"/> at its end.</summary>
    protected abstract void OnPlaying();

    /// <summary>Goes to the end at once.</summary>
    protected abstract void OnPlayingInstantly();

    /// <summary>Ends the run and restores what it has changed.</summary>
    protected abstract void OnStopping();
}
