/*
 * Switches one boolean animator parameter, and can advance the animator by a fixed time so that a
 * pose is reached without waiting for frames.
 */
namespace Vortane.Core.Battle.Shared;

/// <summary>Animates how an object rises and falls.</summary>
public abstract class StandingObjectAnimator : SceneComponent
{
    [Authored, Fill(From.Own | From.Children, inactive: true)] private Animator _animator = null!;

    /// <summary>Seconds that <see cref="UpdateAnimator"/> skips; 0 for none.</summary>
    [Authored] private float _updateDt;

    [Authored] private string _activeParameterName = "Active";

    public void PlayActivating() => _animator.Set(_activeParameterName, true);

    public void PlayDeactivating() => _animator.Set(_activeParameterName, false);

    public void UpdateAnimator()
    {
        if (_updateDt > 0)
            _animator.Advance(_updateDt);
    }

    public void Reset()
    {
        // The parameter must change first: the advance then plays the fall. With a skip of 0, the
        // animator falls at its normal pace instead.
        PlayDeactivating();
        UpdateAnimator();
    }

    protected override void WhenCreated() => UpdateAnimator();
}
