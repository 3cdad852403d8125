/*
 * Derives permissions from the unit's present life, action, behaviour state, casts and shooting
 * logic, and stores nothing, so an answer holds just for the moment of asking. Two private tests
 * carry most of it: IsFree for moving and turning, and the stricter IsIdle for attacks and
 * reloading. UnitNetwork keeps one instance and passes the answers on.
 */
namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>What a unit may do at this moment.</summary>
internal sealed class UnitCapabilities(UnitNetwork unit)
{
    public bool CanMove => IsFree && !unit.ShootingLogic.NeedFreeze && StateAllowsMove && CastsAllow(config => config.CanMove);

    public bool CanRotate => IsFree && !unit.ShootingLogic.NeedFreeze && StateAllowsMove && CastsAllow(config => config.CanRotate);

    public bool CanRangeAttack => IsIdle && unit.RangeWeapon is not null && !NeedsReload;

    public bool CanMeleeAttack => IsIdle;

    /// <summary>
    /// Any count other than the maximum will do: with 29 of 30 a reload may begin, with 30 of 30 it
    /// may not.
    /// </summary>
    public bool CanBeginReloading => IsIdle && State.PatronsCount != State.MaxPatrons;

    /// <summary>The magazine is empty, and shots cost ammunition.</summary>
    public bool NeedsReload =>
        unit.RangeWeapon is { UsePatrons: true } && State.PatronsCount < 1 && !unit.UnitNetworkEffects.Params.InfiniteAmmo;

    public bool CanCollectEnergy =>
        !unit.IsDestroyedOrDead && unit.UnitType == BattleUnitType.Player && !unit.UnitNetworkEffects.Params.DisableEnergyAccumulation;

    public bool StateAllowsMove => State.BehaviourState is BehaviourState.None or BehaviourState.MeleeAttack or BehaviourState.Reload;

    private UnitNetworkState State => unit.UnitNetworkState;

    private bool IsFree => !unit.IsDestroyedOrDead && unit.CurrentUnitActionType == UnitActionTypes.None;

    private bool IsIdle => IsFree && State.BehaviourState == BehaviourState.None && !unit.ImpactState.IsCastingAny;

    /// <summary>
    /// A single running cast whose config says no is enough to refuse; a cast without a config
    /// refuses nothing.
    /// </summary>
    private bool CastsAllow(Func<ImpactConfig, bool> what)
    {
        // Most units cast nothing most of the time.
        if (unit.ImpactRoster is not { } roster || !unit.ImpactState.IsCastingAny)
            return true;
        for (var i = 0; i < roster.AllImpacts.Count; i++)
        {
            var impact = roster.AllImpacts[i];
            if (impact.IsCasting && impact.Data.Config is { } config && !what(config))
                return false;
        }

        return true;
    }
}
