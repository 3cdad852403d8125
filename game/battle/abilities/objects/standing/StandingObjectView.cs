/*
 * Gathers what effects and aiming need from an object's scene: places to attach effects, the hit
 * sound and the animator.
 */
namespace Vortane.Core.Battle.Shared;

/// <summary>The view of an object that can be shot down.</summary>
public abstract class StandingObjectView<TAnimator> : SceneComponent, IAimTargetView, IFxHolder where TAnimator : StandingObjectAnimator
{
    [Authored, Fill(From.Own | From.Children, inactive: true)] private AimTargetAudioHitFx? _audioHitFx;

    [field: Authored] public Transform? FxContainer { get; private set; }

    [field: Authored] public Transform? DamageFxTarget { get; private set; }

    [field: Authored] public Transform? DamageReflectFxTarget { get; private set; }

    [field: Authored] public TAnimator Animator { get; private set; } = null!;

    /// <summary>
    /// This is the view's own transform, so it is there even when the optional containers above are
    /// not set.
    /// </summary>
    public Transform WorldFxContainer => Transform;

    public IAimTargetAudioHitFx? AudioHitFx => _audioHitFx;
}
