/*
 * Ties one trap to one unit through the trap's CapturedUnitId: setting the id captures the unit,
 * and clearing it releases the unit. When the unit is destroyed or respawns, the trap's health is
 * set to 0; the trap's death then clears the id. When the trap is ready for release or destroyed,
 * the subscriptions end and HandlingStopped is raised.
 */
namespace Vortane.Core.Network.Server;

/// <summary>Holds a unit as long as its trap stands, and destroys the trap when the unit is destroyed or respawned.</summary>
public sealed class TrapHandler(
    ITrap trap, ILogger<TrapHandler> logger, IRespawnUnitService respawnService, ICaptureUnitService captureService,
    IReadOnlyObjectCollection<uint, UnitNetwork> units)
{
    private readonly Subscriptions _subscriptions = new();

    public event Action<ITrap>? HandlingStarted;

    /// <summary>The trap has finished, or is destroyed.</summary>
    public event Action<ITrap>? HandlingStopped;

    public void StartHandling(UnitNetwork unit)
    {
        // Has to come before the id is set, because that change raises UnitCaptured; the other way
        // round, the unit would not be captured.
        _subscriptions.Add<ITrapState.UnitAction>(CaptureUnit, on => trap.State.UnitCaptured += on, off => trap.State.UnitCaptured -= off);
        trap.State.CapturedUnitId = unit.NetId;
        _subscriptions.Add(OnReleased, on => trap.ReadyForRelease += on, off => trap.ReadyForRelease -= off);
        _subscriptions.Add(OnDestroyed, on => trap.Destroyed += on, off => trap.Destroyed -= off);
        _subscriptions.Add(ReleaseTrap, on => trap.State.Died += on, off => trap.State.Died -= off);
        _subscriptions.Add<ITrapState.UnitAction>(ReleaseUnit, on => trap.State.UnitLost += on, off => trap.State.UnitLost -= off);
        _subscriptions.Add(unit.Destroyed, KillTrap);
        _subscriptions.Add(OnRespawned, on => respawnService.Respawned += on, off => respawnService.Respawned -= off);
        HandlingStarted?.Invoke(trap);
    }

    private void OnReleased(IAutoReleased _) => StopHandling();

    private void OnDestroyed(IDestroyable _) => StopHandling();

    private void OnRespawned(uint unitId)
    {
        // Respawned carries the id of a unit that may have nothing to do with this trap.
        if (unitId == trap.State.CapturedUnitId)
            KillTrap();
    }

    private void KillTrap() => trap.State.Health = 0;

    private void ReleaseTrap() => trap.State.CapturedUnitId = 0;

    private void StopHandling()
    {
        // With the subscriptions gone, clearing the id below no longer reaches ReleaseUnit through
        // UnitLost, so the unit is released directly, and just once. If the trap died earlier, the
        // id is already 0 and nobody is left to release.
        _subscriptions.Dispose();
        if (trap.State.CapturedUnitId != 0)
            ReleaseUnit(trap.State.CapturedUnitId);
        trap.State.CapturedUnitId = 0;
        HandlingStopped?.Invoke(trap);
    }

    private void CaptureUnit(uint netId)
    {
        if (!TryFind(netId, out var unit))
            return;
        captureService.Capture(unit);
        // On the player's own machine, a running hero is already a few steps ahead, and would run on outside the cage.
        unit.Get<UnitNetworkPosition>()!.SendTeleportToAllClientWithLerp(unit.Position);
        logger.LogInfo($"Capture Unit with netId {netId}");
    }

    private void ReleaseUnit(uint netId)
    {
        if (!TryFind(netId, out var unit))
            return;
        captureService.Release(unit);
        logger.LogInfo($"Release Unit with netId {netId}");
    }

    /// <summary>
    /// The events carry only an id, so the unit is looked up each time; one that is gone leads to a
    /// warning, and the capture or release is skipped.
    /// </summary>
    private bool TryFind(uint netId, [NotNullWhen(true)] out UnitNetwork? unit)
    {
        if (units.TryGet(netId, out unit))
            return true;
        logger.LogWarning($"Can't find {nameof(UnitNetwork)} with netId {netId}");
        return false;
    }
}
