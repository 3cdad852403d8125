/*
 * Frames the life of one card effect: Apply logs and calls OnApplied, Dispose logs and calls
 * OnDisposed. Derived classes use these two hooks to subscribe and unsubscribe, or to add and
 * remove a modification. CardEffectModel calls Apply only after the constructor here has set the
 * unit, the data and the log. HealSelf serves the models that heal.
 */
using Corestone.Runtime.Percentiling;

namespace Vortane.Core.Features.Cards.Server;

/// <inheritdoc cref="ICardEffectActionModel"/>
public abstract class CardEffectActionModel<TData> : ICardEffectActionModel where TData : CardEffectAction
{
    protected CardEffectActionModel(UnitNetwork unitNetwork, TData data, TimeSpan startTime)
    {
        (UnitNetwork, Data, StartTime) = (unitNetwork, data, startTime);
        // GetType gives the derived class, so the log names the concrete model along with the
        // unit's network id.
        LogTag = $"{GetType().Name} {unitNetwork.NetId}";
        Logger = unitNetwork.World.Log;
    }

    protected Log Logger { get; }
    protected string LogTag { get; }
    protected TimeSpan StartTime { get; }
    protected TData Data { get; }
    protected UnitNetwork UnitNetwork { get; }

    public virtual void Apply()
    {
        Logger.Info("Applied", LogTag);
        OnApplied();
    }

    public virtual void Dispose()
    {
        Logger.Info("Disposed", LogTag);
        OnDisposed();
    }

    protected abstract void OnApplied();
    protected abstract void OnDisposed();

    /// <summary>Not when it is dead: a bullet may hit after its shooter has fallen.</summary>
    protected void HealSelf(IHealingService healingService, float hpPortionRecovery)
    {
        if (UnitNetwork.IsDestroyedOrDead)
            return;
        Logger.Info($"Healing self with {hpPortionRecovery.ToPercents()}% of hp", LogTag);
        // A portion of 0.1 with a maximum health of 200 asks for 20. The unit is passed on both
        // sides of the heal.
        healingService.Heal(new HealingSourceDto(hpPortionRecovery * UnitNetwork.UnitNetworkState.MaxHealth, HealingType.Vampirism), UnitNetwork, UnitNetwork);
    }
}
