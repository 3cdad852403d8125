/*
 * Adds experience to a receiver on the server and reports it. Receive changes the state, raises
 * Received and sends the same data to the clients, where InvokeEventRpc raises the event.
 */
namespace Vortane.Core.Services;

/// <inheritdoc cref="IReceiveExpService"/>
public sealed class ReceiveExpService : NetComponent, IReceiveExpService
{
    public event Action<ExpEventData>? Received;

    public void Receive(IExpReceiver expReceiver, IExpSource expSource)
    {
        if (!CheckServer())
            return;
        // A reward of -5 counts as 0, so the total does not fall, but the event is still raised.
        var exp = Math.Max(expSource.ExpReward, 0);
        expReceiver.State.Exp += exp;
        var data = new ExpEventData(expReceiver.Identity?.NetId ?? 0, exp);
        Received?.Invoke(data);
        InvokeEventRpc(data);
    }

    [ClientCall]
    public void InvokeEventRpc(ExpEventData data)
    {
        // A host already has the event from the server's side.
        if (!Relay(data) && IsClientOnly)
            Received?.Invoke(data);
    }
}
