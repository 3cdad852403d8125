/*
 * Records fallen units by the identifier of their config on the server, then raises UnitKilled
 * there and, through a client call, on the clients.
 */
namespace Vortane.Core.Battle;

/// <inheritdoc cref="IReadOnlyKillUnitsTaskState"/>
public sealed class KillUnitsTaskState : TargetsTaskState<KillUnitsTaskState, KillUnitsActivityConfig>, IReadOnlyKillUnitsTaskState
{
    [field: Authored] public SceneEvent<string> UnitKilled { get; set; } = new();

    public bool AreTargetUnitsKilled => AreTargetsRecorded;

    protected override IEnumerable<string> TargetIds => Config.Units.Select(unit => unit.Id);

    public bool IsUnitTarget(string unitId) => IsTarget(unitId);

    public bool IsUnitKilled(string unitId) => IsRecorded(unitId);

    public void AddKilledUnit(string unitId) => Record(unitId);

    public override void Record(string id)
    {
        if (!CheckServer())
            return;
        base.Record(id);
        UnitKilled.Invoke(id);
        RpcInvokeUnitKilled(id);
    }

    [ClientCall]
    private void RpcInvokeUnitKilled(string unitId)
    {
        // A host is server and client at once and has already raised the event in Record;
        // IsClientOnly keeps it from being raised there twice.
        if (!Relay(unitId) && IsClientOnly)
            UnitKilled.Invoke(unitId);
    }
}
