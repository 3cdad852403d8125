namespace Vortane.Core.Battle.Shared;

/// <summary>A flying end of a cable.</summary>
public interface IChainLightning : IBattleObject<IChainLightning>
{
    new IChainLightningState State { get; }

    /// <summary>On the server, when it is spawned.</summary>
    void Launch();
}
