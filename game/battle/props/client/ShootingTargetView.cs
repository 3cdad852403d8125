namespace Vortane.Core.Battle.Client.ShootingTarget;

/// <summary>The view of a prop that can be shot at.</summary>
public abstract class ShootingTargetView : SceneComponent, IAimTargetView, IFxHolder
{
    [Authored] private Transform? _damageFxPivot;
    [Authored, Fill(From.Own | From.Children, inactive: true)] private AimTargetAudioHitFx? _audioHitFx;

    public Transform? DamageFxTarget => _damageFxPivot;
    public Transform? DamageReflectFxTarget => _damageFxPivot;
    public Transform? FxContainer => _damageFxPivot;
    public Transform WorldFxContainer => Transform;
    public IAimTargetAudioHitFx? AudioHitFx => _audioHitFx;

    /// <summary>Called once, when the prop has created its view.</summary>
    public abstract void Init(ShootingTargetNetwork target, SharedDependencies sharedDependencies);
}
