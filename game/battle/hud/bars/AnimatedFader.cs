/*
 * Switches between a fade and an unfade animation, stopping one whenever the other is played. It
 * keeps no record of what is shown, so a repeated call plays the animation again; Bar makes such
 * calls on every refresh, and BarAutoFader adds its own.
 */
namespace Vortane.Core.UI;

/// <summary>Shows and hides an object by animations, of which one runs at a time.</summary>
public sealed class AnimatedFader : SceneComponent
{
    [Authored] private AnimationComponent _fadeAnimation = null!;
    [Authored] private AnimationComponent _unfadeAnimation = null!;

    [Callable]
    public void Fade()
    {
        _fadeAnimation.Play();
        _unfadeAnimation.Stop();
    }

    [Callable]
    public void Unfade()
    {
        _fadeAnimation.Stop();
        _unfadeAnimation.Play();
    }

    [Callable]
    public void FadeInstantly()
    {
        _fadeAnimation.PlayDiscrete();
        _unfadeAnimation.Stop();
    }

    [Callable]
    public void UnfadeInstantly()
    {
        _fadeAnimation.Stop();
        _unfadeAnimation.PlayDiscrete();
    }

    [Callable]
    public void Stop()
    {
        _fadeAnimation.Stop();
        _unfadeAnimation.Stop();
    }

    /// <summary>
    /// Both are enabled up front, before another component asks for either of them.
    /// </summary>
    protected override void WhenCreated()
    {
        _fadeAnimation.Enable();
        _unfadeAnimation.Enable();
    }
}
