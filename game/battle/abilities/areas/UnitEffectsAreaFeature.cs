/*
 * Hooks effect areas into the battle: collections for both sides, commands and bindings for the
 * server, a spawner for clients.
 */
namespace Vortane.Core;

/// <summary>Areas on the ground that affect the units inside.</summary>
public sealed class UnitEffectsAreaFeature : BattleFeature
{
    public override void BindShared(BattleInstaller battle) => battle.BindObjectCollections<UnitEffectsAreaNetIdCollection, IUnitEffectsArea>();

    public override void BindServer(BattleInstaller battle)
    {
        battle.BindCommands<UnitEffectsAreaConfig>();
        battle.Container.Install<UnitEffectsAreaServerInstaller>();
    }

    /// <summary>
    /// The resolved object isn't kept; resolving it runs the constructor that registers the handler
    /// for area commands.
    /// </summary>
    public override void StartServer(ServerBattleLogic server) => server.Container.Resolve<UnitEffectsAreaHandleFacade>();

    public override void RegisterSpawners(ClientBattleLogic client) =>
        client.RegisterSpawner<Network.Client.UnitEffectsAreaFactory, UnitEffectsAreaSpawner>();
}
