namespace Vortane.Core.Battle.Shared.Capturing;

/// <summary>The synced state of a trap, written by the server.</summary>
public interface ITrapState : IBattleObjectState<ITrap>, IDamageReceiverState
{
    delegate void UnitAction(uint unitId);

    event Action? Died;
    event Action? Revived;
    event UnitAction? UnitLost;
    event UnitAction? UnitCaptured;

    ITrap Trap { get; }

    TrapConfig Config { get; }

    /// <summary>The network identifier of the captured unit; 0 for none.</summary>
    uint CapturedUnitId { get; set; }
}
