namespace Vortane.Core.Battle.Shared;

/// <summary>Written by the server.</summary>
public interface IChainLightningState : IBattleObjectState<IChainLightning>
{
    ChainLightningConfig? Config { get; set; }

    /// <summary>To whom it flies; 0 for nobody.</summary>
    uint TargetUnitId { get; set; }
}
