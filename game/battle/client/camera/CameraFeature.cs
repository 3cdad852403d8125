/*
 * BindClient registers a single BattleCamera, copied from the battle's template, and StartClient
 * resolves it so that it exists without waiting for another user.
 */
namespace Vortane.Core.Battle.Client;

/// <summary>The player's view of the battle.</summary>
public sealed class CameraFeature : BattleFeature
{
    public override void BindClient(BattleInstaller battle) => battle.Container.Bind<BattleCamera>()
        .ToMethod(container => container.Copy(battle.BattleCameraTemplate, battle.ClientObjectsContainer)).Single();

    public override void StartClient(ClientBattleLogic client) => client.Container.Resolve<BattleCamera>();
}
