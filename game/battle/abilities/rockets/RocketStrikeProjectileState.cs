namespace Vortane.Core.Battle.Shared;

/// <summary>
/// A host gets each event twice: from the server's side, and from its own client. The flight then starts again from
/// where the rocket is.
/// </summary>
public sealed class RocketStrikeProjectileState
    : HostedObjectState<IRocketStrikeProjectile, RocketStrikeProjectileConfig>, IRocketStrikeProjectileState
{
    public event Action? Launched;
    public event Action<NetObject>? MovedToTarget;
    public event Action<Vector3>? MovedToTargetPosition;

    public void Launch()
    {
        if (!CheckServer())
            return;
        Launched?.Invoke();
        RpcLaunch();
    }

    public void SetTarget(NetObject target)
    {
        if (!CheckServer())
            return;
        MovedToTarget?.Invoke(target);
        RpcMoveToTarget(target);
    }

    public void SetTargetPosition(Vector3 target)
    {
        if (!CheckServer())
            return;
        MovedToTargetPosition?.Invoke(target);
        RpcMoveToTargetPosition(target);
    }

    [ClientCall]
    public void RpcLaunch()
    {
        if (!Relay())
            Launched?.Invoke();
    }

    [ClientCall]
    public void RpcMoveToTarget(NetObject? target)
    {
        // The target may be gone by the time the message arrives.
        if (!Relay(target) && target is not null)
            MovedToTarget?.Invoke(target);
    }

    [ClientCall]
    public void RpcMoveToTargetPosition(Vector3 target)
    {
        if (!Relay(target))
            MovedToTargetPosition?.Invoke(target);
    }
}
