namespace Vortane.Core.Battle.Shared.Capturing;

/// <summary>Written by the server.</summary>
public interface ITrapState : IBattleObjectState<ITrap>, IDamageReceiverState
{
    delegate void UnitAction(uint unitId);

    event Action? Died;
    event Action? Revived;
    event UnitAction? UnitLost;
    event UnitAction? UnitCaptured;

    ITrap Trap { get; }

    TrapConfig Config { get; }

    /// <summary>0 for nobody.</summary>
    uint CapturedUnitId { get; set; }
}
