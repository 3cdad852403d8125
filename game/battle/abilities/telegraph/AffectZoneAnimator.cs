namespace Vortane.Core.Battle.Shared.Affecting;

/// <summary>Shows and hides a marking by one parameter of its animator.</summary>
public sealed class AffectZoneAnimator : SceneComponent
{
    [Authored, Fill(From.Own | From.Children)] private Animator _animator = null!;

    /// <summary>Seconds that the animation is advanced when the marking appears, so that it begins in a settled pose.</summary>
    [Authored] private float _onAwakeUpdateDt;

    [Authored] private string _activeParameterName = "";

    public void PlayActivating() => _animator.Set(_activeParameterName, true);

    public void PlayDeactivating() => _animator.Set(_activeParameterName, false);

    protected override void WhenCreated()
    {
        if (_onAwakeUpdateDt > 0)
            _animator.Advance(_onAwakeUpdateDt);
    }
}
