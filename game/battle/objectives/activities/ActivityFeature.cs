namespace Vortane.Core;

/// <summary>Activities that players have to complete besides the waves. No battle gives its tasks to the client yet.</summary>
public sealed class ActivityFeature : BattleFeature
{
    public override void BindClient(BattleInstaller battle)
    {
        battle.Container.Bind<PathPainter>().ToInstance(battle.PathPainter);
        battle.Container.Bind<ActivityObserverFactory>().ToSelf().Single();
    }

    public override void StartClient(ClientBattleLogic client) =>
        client.Keep(new ClientActivityService([], client.Container.Create<ClientActivityHandlingFactory>()));
}
