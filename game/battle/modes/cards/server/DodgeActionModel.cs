/*
 * Listens to the unit's actions from Apply to Dispose and calls OnDodged when a dodge begins and
 * the roll succeeds. Derived classes supply the chance and the reaction.
 */
namespace Vortane.Core.Features.Cards.Server;

/// <summary>Acts when the unit dodges, with a certain chance.</summary>
public abstract class DodgeActionModel<TData>(UnitNetwork unitNetwork, TData data, TimeSpan startTime, IRandom random, float chance)
    : CardEffectActionModel<TData>(unitNetwork, data, startTime) where TData : CardEffectAction
{
    protected override void OnApplied()
    {
        if (UnitNetwork.Exists())
            UnitNetwork.UnitActionState.ActionBegun += OnActionBegun;
    }

    protected override void OnDisposed()
    {
        // The event belongs to the unit, so it can't be reached once the unit is gone.
        if (UnitNetwork.Exists())
            UnitNetwork.UnitActionState.ActionBegun -= OnActionBegun;
    }

    protected abstract void OnDodged();

    private void OnActionBegun(UnitActionConfig action)
    {
        // The roll comes last, so other actions draw no random number. With a chance of 0.25, a
        // roll of 0.2 succeeds and 0.3 fails.
        if (UnitNetwork.Exists() && action.Type == UnitActionTypes.Dodge && random.Range(0f, 1f) <= chance)
            OnDodged();
    }
}
