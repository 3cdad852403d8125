/*
 * Resets a unit on the server, moves it to the given point and raises Respawned, then sends the
 * identifier on so that the event is raised on clients too.
 */
namespace Vortane.Core.Services;

/// <inheritdoc cref="IRespawnUnitService"/>
public sealed class RespawnUnitService : NetComponent, IRespawnUnitService
{
    public event Action<uint>? Respawned;

    public void Respawn(IRespawnable respawnable, PointData pointData)
    {
        if (!CheckServer())
            return;
        // Comes first, so that the values written below have the last word over anything this
        // reset changes.
        respawnable.ImpactState.Reset();
        var state = respawnable.State;
        // ReviveService fills the energy again after this call, so it depends on that order.
        state.Energy = 0;
        state.Health = state.MaxHealth;
        state.Stamina = state.MaxStamina;
        state.PatronsCount = state.MaxPatrons;
        respawnable.UnitMovement.ResetMovement(pointData.Position, pointData.Rotation);
        var netId = respawnable.Identity?.NetId ?? 0;
        Respawned?.Invoke(netId);
        RpcOnRespawned(netId);
    }

    [ClientCall]
    public void RpcOnRespawned(uint respawnableId)
    {
        if (Relay(respawnableId))
            return;
        // A host already has the event from the server's side.
        if (IsClientOnly)
            Respawned?.Invoke(respawnableId);
    }
}
