namespace Vortane.Core.Battle.Shared;

/// <summary>Lightning that jumps between units.</summary>
public interface IChainLightning : IBattleObject<IChainLightning>
{
    new IChainLightningState State { get; }

    /// <summary>Called on the server when it is spawned.</summary>
    void Launch();
}
