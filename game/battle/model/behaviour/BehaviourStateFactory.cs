/*
 * Builds the behaviour object for a state of one unit. BehaviourStateRepository keeps what Create
 * returns, so an object serves all later entries into its state and must reset itself on Enter or
 * Exit. Values without a case throw.
 */
namespace Vortane.Core.Battle.Shared.Unit;

public sealed class BehaviourStateFactory(UnitNetwork unit, IServiceRoster serviceRoster, AimTargetFinder aimTargetFinder)
{
    public IBehaviourState Create(BehaviourState state) => state switch
    {
        BehaviourState.None => StubState.Default,
        BehaviourState.MeleeAttack => new UnitMeleeAttackState(unit, serviceRoster.DamageService, aimTargetFinder),
        BehaviourState.Stun => new UnitStunState(unit),
        BehaviourState.Reload => new UnitReloadingState(unit),
        BehaviourState.Dead => CreateDeadState(),
        _ => throw new ArgumentException("UnitType"),
    };

    /// <summary>
    /// Only the player's version gets the reanimation service; both share the DeadState logic.
    /// </summary>
    public IBehaviourState CreateDeadState() => unit.UnitType switch
    {
        BattleUnitType.Player => new UnitDeadState(unit, new(unit), serviceRoster.ReanimationService),
        BattleUnitType.Bot => new BotDeadState(new(unit)),
        _ => throw new ArgumentException("unitType"),
    };
}
