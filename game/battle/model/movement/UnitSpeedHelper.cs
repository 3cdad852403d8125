/*
 * Works out turn and walking speed afresh on each call from the unit's properties, weapons and
 * effects; while there is no properties provider, both come out as 0.
 */
namespace Vortane.Core.Battle.Shared.Unit;

public static class UnitSpeedHelper
{
    /// <summary>Degrees a second.</summary>
    public static float CalcTurnSpeed(UnitNetwork unit) => unit.UnitNetworkState.PropertiesProvider?.TurnSpeed ?? 0;

    /// <summary>Metres a second.</summary>
    public static float CalcMoveSpeed(UnitNetwork unit) =>
        (unit.UnitNetworkState.PropertiesProvider?.Speed ?? 0) * CalcSpeedModifierByWeapon(unit) * unit.UnitNetworkEffects.Params.MoveSpeedMultiplier;

    public static float CalcSpeedModifierByWeapon(UnitNetwork unit)
    {
        var state = unit.UnitNetworkState;
        // Tested first, so a unit with both weapons takes the melee multiplier during a melee
        // attack.
        if (state.BehaviourState == BehaviourState.MeleeAttack && unit.MeleeWeapon is { } melee)
            return melee.InAttackMoveSpeedMultiplier;
        if (unit.RangeWeapon is not { } range)
            return 1;
        // Reloading outranks shooting: if both hold, only the reload multiplier counts.
        if (state.BehaviourState == BehaviourState.Reload)
            return range.InReloadMoveSpeedMultiplier;
        return unit.ShootingLogic.InProcess || state.SingleAttackInProcess ? range.InAttackMoveSpeedMultiplier : 1;
    }
}
