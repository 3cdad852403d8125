/*
 * Ties a pooled effect to an animation: when the animation finishes, the effect reports that it is
 * ready for release.
 */
namespace Vortane.Core.Battle.Client.FX;

/// <summary>An effect that lasts as long as its animation.</summary>
public class AnimationFx : Fx
{
    [Authored, Fill(From.Own | From.Children | From.Parents, inactive: true)] private AnimationComponent _animation = null!;

    public SceneEvent Played => _animation.Played;
    public SceneEvent Stopped => _animation.Stopped;
    public SceneEvent Finished => _animation.Finished;

    [Callable]
    public void Play() => _animation.Play();

    [Callable]
    public void Stop() => _animation.Stop();

    /// <summary>
    /// A release can also come before the end, so the animation is stopped here for the next use.
    /// </summary>
    protected override void OnRelease() => Stop();

    protected override void WhenCreated() => _animation.Finished.Add(InvokeReadyForRelease);

    protected override void WhenDestroyed() => _animation.Finished.Remove(InvokeReadyForRelease);
}
