namespace Vortane.Core.Battle.Shared;

/// <summary>The synced state of a chain lightning, written by the server.</summary>
public interface IChainLightningState : IBattleObjectState<IChainLightning>
{
    ChainLightningConfig? Config { get; set; }

    /// <summary>The network identifier of the unit that it flies to; 0 for none.</summary>
    uint TargetUnitId { get; set; }
}
