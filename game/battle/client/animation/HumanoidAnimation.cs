namespace Vortane.Core.Battle.Client.Unit;

/// <summary>Besides the legs it moves the arms: they hold a weapon, raise it to aim, and reload it.</summary>
public sealed class HumanoidAnimation : UnitAnimation
{
    private const float MoveToAimSpeed = 10, MoveFromAimSpeed = 1;

    [Authored] private float _weaponType;

    private float _currentAiming;

    protected override void Animate(UnitNetwork unit)
    {
        base.Animate(unit);
        Animator.Set(AnimatorKeys.Reloading, unit.CurrentBehaviourState == BehaviourState.Reload);
        Animator.Set(AnimatorKeys.WeaponType, _weaponType);
        var isAiming = unit.ShootingLogic.InProcess;
        _currentAiming = _currentAiming.MoveTowards(isAiming ? 1 : 0, World.Clock.Delta * (isAiming ? MoveToAimSpeed : MoveFromAimSpeed));
        Animator.Set(AnimatorKeys.Aiming, _currentAiming);
    }
}
