/*
 * Listens to the damage service from Apply to Dispose and hands the hits that pass the action's
 * filter to OnDamaged. No ids are compared here, so derived classes check for themselves who dealt
 * or received the hit.
 */
namespace Vortane.Core.Features.Cards.Server;

/// <summary>Acts when a unit is hit in the way that the action describes.</summary>
public abstract class DamageActionModel<TData>(UnitNetwork unitNetwork, TData data, TimeSpan startTime, IDamageService damageService)
    : CardEffectActionModel<TData>(unitNetwork, data, startTime) where TData : DamageCardEffectAction
{
    protected override void OnApplied() => damageService.Damaged += HandleDamage;

    protected override void OnDisposed() => damageService.Damaged -= HandleDamage;

    protected abstract void OnDamaged(in DamageEventData data);

    private void HandleDamage(DamageEventData data)
    {
        // The subscription is held by the service, not by the unit, so a hit may arrive when the
        // unit no longer exists.
        if (UnitNetwork.Exists() && Data.IsFor(data))
            OnDamaged(data);
    }
}
