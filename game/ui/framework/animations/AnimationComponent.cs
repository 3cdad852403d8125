namespace Vortane.Core.UI.Animations;

/// <summary>
/// One movement of something on the screen, whatever kind it is. A new start stops it first, which brings it back to where
/// it began.
/// </summary>
public abstract class AnimationComponent : Component
{
    /// <summary>What an editor writes above the three events.</summary>
    public const string EventsFoldoutName = "Animation Events";

    /// <summary>Raised when it has begun, or has jumped to its end.</summary>
    [field: Authored] public SceneEvent Played { get; private set; } = new();

    /// <summary>Raised at every stop, also where nothing was running.</summary>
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

    /// <summary>Begins the run; whoever overrides it raises <see cref="Finished"/> at its end.</summary>
    protected abstract void OnPlaying();

    /// <summary>Goes to the end at once.</summary>
    protected abstract void OnPlayingInstantly();

    /// <summary>Ends the run and puts back what it has changed.</summary>
    protected abstract void OnStopping();
}
