/*
 * Adds health on the server and reports it. Heal changes the receiver's state first, so listeners
 * of Healed see the new health, and then sends the same data to the clients, where InvokeEventRpc
 * raises the event.
 */
namespace Vortane.Core.Services;

/// <inheritdoc cref="IHealingService"/>
public sealed class HealingService : NetComponent, IHealingService
{
    public event Action<HealEventData>? Healed;

    public void Heal(IHealingSource source, IHealingCaster caster, IHealingReceiver receiver)
    {
        // A receiver at full health causes no event and no message to clients.
        if (!CheckServer() || receiver.State.Health >= receiver.State.MaxHealth)
            return;
        receiver.State.Health += source.Healing;
        var data = new HealEventData(caster.Identity?.NetId ?? 0, receiver.Identity?.NetId ?? 0, source.Type, source.Healing);
        Healed?.Invoke(data);
        InvokeEventRpc(data);
    }

    [ClientCall]
    public void InvokeEventRpc(HealEventData data)
    {
        // A host already has the event from the server's side.
        if (!Relay(data) && IsClientOnly)
            Healed?.Invoke(data);
    }
}
