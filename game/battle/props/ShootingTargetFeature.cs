/*
 * Binds the prop collections for the battle and, for the server, a single BarrelFacade.
 */
namespace Vortane.Core;

/// <summary>Objects in the scene that can be shot at.</summary>
public sealed class ShootingTargetFeature : BattleFeature
{
    public override void BindShared(BattleInstaller battle) =>
        battle.BindObjectCollections<ShootingTargetNetworkCollection, ShootingTargetColliderCollection, ShootingTargetNetwork>();

    public override void BindServer(BattleInstaller battle) => battle.Container.Bind<BarrelFacade>().ToSelf().And<IDisposable>().Single();

    /// <summary>
    /// The result isn't needed: resolving makes sure that the facade exists, and its constructor is
    /// what starts the tracking of barrels.
    /// </summary>
    public override void StartServer(ServerBattleLogic server) => server.Container.Resolve<BarrelFacade>();
}
