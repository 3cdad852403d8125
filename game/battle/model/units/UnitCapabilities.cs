namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>What a unit may do at this moment. Nothing is allowed before the first step of its battle.</summary>
internal sealed class UnitCapabilities(UnitNetwork unit)
{
    // What the abilities that are being cast still allow.
    private bool _castsAllowMove;
    private bool _castsAllowRotate;
    private bool _castsAllowAttack;

    public bool CanMove => IsFree && !unit.ShootingLogic.NeedFreeze && StateAllowsMove && _castsAllowMove;

    public bool CanRotate => IsFree && !unit.ShootingLogic.NeedFreeze && StateAllowsMove && _castsAllowRotate;

    public bool CanRangeAttack => IsFree && IsIdle && _castsAllowAttack && unit.RangeWeapon is { } weapon && HasAmmunition(weapon);

    public bool CanMeleeAttack => IsFree && IsIdle && _castsAllowAttack;

    public bool CanBeginReloading => IsFree && IsIdle && _castsAllowAttack && State.PatronsCount != State.MaxPatrons;

    public bool CanCollectEnergy =>
        !unit.IsDestroyedOrDead && unit.UnitType == BattleUnitType.Player && !unit.UnitNetworkEffects.Params.DisableEnergyAccumulation;

    public bool StateAllowsMove => State.BehaviourState is BehaviourState.None or BehaviourState.MeleeAttack or BehaviourState.Reload;

    private UnitNetworkState State => unit.UnitNetworkState;

    private bool IsFree => !unit.IsDestroyedOrDead && unit.CurrentUnitActionType == UnitActionTypes.None;

    private bool IsIdle => State.BehaviourState == BehaviourState.None;

    /// <summary>In each fixed step: checks which abilities are being cast.</summary>
    public void Update()
    {
        _castsAllowMove = _castsAllowRotate = _castsAllowAttack = true;
        // Most units cast nothing most of the time.
        if (unit.ImpactRoster is not { } roster || !unit.ImpactState.IsCastingAny)
            return;
        for (var i = 0; i < roster.AllImpacts.Count && (_castsAllowMove || _castsAllowRotate); i++)
        {
            var impact = roster.AllImpacts[i];
            if (impact.Data.Config is not { } config || !impact.IsCasting)
                continue;
            _castsAllowAttack = false;
            _castsAllowMove &= config.CanMove;
            _castsAllowRotate &= config.CanRotate;
        }
    }

    private bool HasAmmunition(IRangeWeapon weapon) =>
        !weapon.UsePatrons || State.PatronsCount > 0 || unit.UnitNetworkEffects.Params.InfiniteAmmo;
}
