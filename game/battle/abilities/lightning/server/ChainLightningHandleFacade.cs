/*
 * Answers a launch command by getting a lightning from the factory, giving it its config, passing
 * it to the base class and launching it.
 */
namespace Vortane.Core.Network.Server;

/// <summary>Launches the lightnings of a battle.</summary>
public sealed class ChainLightningHandleFacade : BattleObjectHandleFacade<IChainLightning>
{
    private readonly ChainLightningFactory _factory;

    public ChainLightningHandleFacade(
        ObjectCollectionRepository<IChainLightning> chainLightningCollections, ChainLightningFactory factory,
        IObjectCommandReceiver<ChainLightningConfig> commands) : base(chainLightningCollections)
    {
        _factory = factory;
        Answer(commands, CreateChainLightning);
    }

    public void CreateChainLightning(ChainLightningConfig chainLightningConfig, NetObject unitIdentity, Vector3 position)
    {
        var lightning = _factory.Create(chainLightningConfig, unitIdentity, position);
        // The config is set before Handle and Launch, so that it is already in the state when they
        // run.
        lightning.State.Config = chainLightningConfig;
        Handle(lightning);
        lightning.Launch();
    }
}
