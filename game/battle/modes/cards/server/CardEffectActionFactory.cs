/*
 * Picks the model's type by the runtime type of the authored action and has the container build
 * it. The unit, the action and the start time are passed explicitly; other constructor parameters,
 * such as the damage service, are left to the container. The new model has no effect until Apply
 * is called.
 */
namespace Vortane.Core.Features.Cards.Server;

/// <summary>Makes the model of an action; the battle's container gives it its services.</summary>
public sealed class CardEffectActionFactory(Container container)
{
    public ICardEffectActionModel Create(UnitNetwork unitNetwork, CardEffectAction? actionData, TimeSpan startTime)
    {
        // A null action matches no case and throws too. A new kind of action needs its own line
        // here.
        var model = actionData switch
        {
            PropertyModificationCardEffectAction => typeof(PropertyModificationActionModel),
            UnitEffectApplyByInputDamageCardEffectAction => typeof(UnitEffectByInputDamageActionModel),
            UnitEffectApplyByOutputDamageCardEffectAction => typeof(UnitEffectByOutputDamageActionModel),
            VampirismByDodgeCardEffectAction => typeof(VampirismByDodgeActionModel),
            VampirismByOutputDamageCardEffectAction => typeof(VampirismByOutputDamageActionModel),
            ReloadWeaponByDodgeCardEffectAction => typeof(ReloadWeaponByDodgeCardEffectActionModel),
            _ => throw new ArgumentOutOfRangeException(nameof(actionData), actionData, null),
        };
        return (ICardEffectActionModel)container.Create(model, unitNetwork, actionData, startTime);
    }
}
