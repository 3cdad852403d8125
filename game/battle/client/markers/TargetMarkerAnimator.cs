namespace Vortane.Core.Battle.Client.Targeting;

/// <summary>Lets content start and end the animation of a marker.</summary>
public sealed class TargetMarkerAnimator : SceneComponent
{
    [Authored, Fill(From.Children)] private Animator _animator = null!;
    [Authored] private string _activeParameterName = "";

    [Callable]
    public void PlayActivating() => _animator.Set(_activeParameterName, true);

    [Callable]
    public void PlayDeactivating() => _animator.Set(_activeParameterName, false);
}
