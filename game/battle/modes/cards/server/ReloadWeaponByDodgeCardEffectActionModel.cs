/*
 * Fills the ammunition up to MaxPatrons, whatever was left, when DodgeActionModel reports a dodge
 * that passed the roll.
 */
namespace Vortane.Core.Features.Cards.Server;

/// <inheritdoc cref="ReloadWeaponByDodgeCardEffectAction"/>
public sealed class ReloadWeaponByDodgeCardEffectActionModel(UnitNetwork unitNetwork, ReloadWeaponByDodgeCardEffectAction data, TimeSpan startTime, IRandom random)
    : DodgeActionModel<ReloadWeaponByDodgeCardEffectAction>(unitNetwork, data, startTime, random, data.Chance)
{
    protected override void OnDodged()
    {
        var state = UnitNetwork.UnitNetworkState;
        // A reload in progress is ended because the ammunition is filled at once; other behaviour
        // states are kept.
        if (state.BehaviourState == BehaviourState.Reload)
            state.BehaviourState = BehaviourState.None;
        state.PatronsCount = state.MaxPatrons;
    }
}
