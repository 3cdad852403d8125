/*
 * Animates a goal notice in one of two ways, which share _sequence so that starting one stops the
 * other. PlayHiding starts afresh and fades in and out; PlayMovingTo takes over from the current
 * state.
 */
namespace Vortane.Core.UI.Hud;

/// <summary>Says for a moment that a goal has changed.</summary>
public sealed class UIActivityPopUp : SceneComponent
{
    [Authored, Fill(From.Own)] private CanvasGroup _canvasGroup = null!;

    // Seconds.
    [Authored] private float emergenceTime = 1;
    [Authored] private float liveTime = 1.5f;
    [Authored] private float hideTime = 1;

    private Sequence? _sequence;

    public void PlayHiding()
    {
        ResetState();
        _sequence?.Kill();
        // With the defaults it is visible from 1 to 2.5 s and gone at 3.5 s.
        _sequence = World.Tweens.Sequence()
            .Insert(0, _canvasGroup.FadeTo(1, emergenceTime))
            .Insert(emergenceTime + liveTime, _canvasGroup.FadeTo(0, hideTime));
    }

    /// <summary>
    /// There is no reset here, so the pop-up leaves from where it is and with the opacity it has
    /// reached. It vanishes by shrinking, by default from 0.5 to 1.5 s.
    /// </summary>
    public void PlayMovingTo(Vector3 endPosition)
    {
        _sequence?.Kill();
        _sequence = World.Tweens.Sequence()
            .Insert(0, Transform.MoveTo(endPosition, hideTime))
            .Insert(hideTime / 2, Transform.ScaleTo(0, hideTime));
    }

    public void ResetState()
    {
        _canvasGroup.Alpha = 0;
        (Transform.LocalPosition, Transform.LocalScale) = (Vector3.Zero, Vector3.One);
    }
}
