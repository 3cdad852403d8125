/*
 * Writes a log line when its trap is destroyed, and when the trap's state reports a unit captured
 * or lost. The handlers are attached on creation and taken off together on destruction, through
 * one set of subscriptions.
 */
namespace Vortane.Core.Battle.Shared.Capturing;

/// <summary>Logs which units a trap captures and releases.</summary>
public sealed class TrapLogger : SceneComponent
{
    private readonly Subscriptions _subscriptions = new();

    [Authored, Fill(From.Own)] private Trap _trap = null!;

    private ILogger<Trap> _logger = null!;

    [Inject]
    public void ComponentConstruct(ILogger<Trap> logger) => _logger = logger;

    protected override void WhenCreated()
    {
        // Both lambdas of a subscription capture this local, so a handler comes off the same state
        // object that it was added to.
        var state = _trap.State;
        _subscriptions.Add(OnDestroyed, on => _trap.Destroyed += on, off => _trap.Destroyed -= off);
        _subscriptions.Add<ITrapState.UnitAction>(OnUnitLost, on => state.UnitLost += on, off => state.UnitLost -= off);
        _subscriptions.Add<ITrapState.UnitAction>(OnUnitCaptured, on => state.UnitCaptured += on, off => state.UnitCaptured -= off);
    }

    protected override void WhenDestroyed() => _subscriptions.Dispose();

    private void OnDestroyed(IDestroyable _) => _logger.LogInfo($"Destroyed, Trap netId: {_trap.NetId}");

    private void OnUnitLost(uint unitId) => _logger.LogInfo($"UnitLost, Trap netId: {_trap.NetId}, Unit netId: {unitId}");

    private void OnUnitCaptured(uint unitId) => _logger.LogInfo($"UnitCaptured, Trap netId: {_trap.NetId}, Unit netId: {unitId}");
}
