namespace Vortane.Core.UI.Animations;

/// <summary>Plays several animations at once, and is over when each of them has finished or was stopped.</summary>
public sealed class CompositeAnimation : AnimationComponent, INormalised
{
    public const string NullError = "Has null objects";
    public const string DuplicateError = "Has duplicate objects";

    [Authored] private List<AnimationComponent> _animations = [];

    /// <summary>The number of animations that have not ended yet.</summary>
    private int _counter;

    private IEnumerable<AnimationComponent> EnabledAnimations => _animations.Where(animation => animation.IsEnabled);

    void INormalised.Normalise(string address)
    {
        if (_animations.Contains(null!))
            throw new InvalidOperationException(NullError);
        if (_animations.Distinct().Count() < _animations.Count)
            throw new InvalidOperationException(DuplicateError);
    }

    protected override void OnPlaying()
    {
        foreach (var animation in EnabledAnimations)
        {
            _counter++;
            // Starting it stops it first, which must not count as its end.
            animation.Play();
            animation.Stopped.Add(OnCompleted);
            animation.Finished.Add(OnCompleted);
        }
    }

    protected override void OnPlayingInstantly()
    {
        foreach (var animation in EnabledAnimations)
            animation.PlayDiscrete();
    }

    protected override void OnStopping()
    {
        _counter = 0;
        foreach (var animation in _animations)
        {
            animation.Stopped.Remove(OnCompleted);
            animation.Finished.Remove(OnCompleted);
            animation.Stop();
        }
    }

    private void OnCompleted()
    {
        if (_counter-- == 1)
            Finished.Invoke();
    }
}
