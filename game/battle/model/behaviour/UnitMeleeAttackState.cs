namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>A blow: it hits some way into the swing, then the rest of the swing follows.</summary>
public sealed class UnitMeleeAttackState(UnitNetwork unit, IDamageService damageService, AimTargetFinder aimTargetFinder)
    : TimedState(unit, BehaviourState.MeleeAttack)
{
    private IMeleeWeapon? Weapon => Unit.MeleeWeapon;

    protected override async Task RunAsync(int run)
    {
        if (Weapon is not { } weapon)
        {
            Leave();
            return;
        }

        await Wait.Seconds(weapon.ShootTime);
        if (IsLeft(run))
            return;
        Hit();
        await Wait.Seconds(weapon.Cooldown - weapon.ShootTime);
        if (!IsLeft(run))
            Leave();
    }

    private void Hit()
    {
        // Copied, because damage may run code that uses the finder again, which has only one list.
        var count = aimTargetFinder.CastMeleeAttack(Unit, out var results);
        foreach (var result in results[..count])
        {
            if (Weapon is { } weapon)
                damageService.TakeDamage(weapon, Unit, result.Target, result.HitPoint);
        }
    }
}
