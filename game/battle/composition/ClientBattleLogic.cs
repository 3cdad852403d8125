using Vortane.Core.Battle.Client;

namespace Vortane.Core;

/// <summary>Wires the client's side of a battle, then sends the player's record, which brings his unit.</summary>
public sealed class ClientBattleLogic(
    ClientBattleStateArgs args, NetworkController networkController, Container battleContainer, IMissionConfig missionConfig)
    : BattleLogic(networkController, battleContainer, missionConfig)
{
    private readonly List<IDisposable> _clientDisposables = [];

    public void Init()
    {
        Resolve();
        BattleInstaller.InstallClientBindings();
        RegisterSpawners();
        _ = Container.Resolve<BattleCamera>();
        _ = Container.Resolve<UIBattleMediator>();
        // Only now: the objects that the server spawns in answer must find their handlers.
        World.Current.Network.Client.Send(args.LobbyDto);
        NetworkController.OnClientDisconnectEvent += OnClientDisconnected;
    }

    public override void Dispose()
    {
        NetworkController.OnClientDisconnectEvent -= OnClientDisconnected;
        ClearClientDisposables();
    }

    private void OnClientDisconnected() => ClearClientDisposables();

    private void ClearClientDisposables() => _clientDisposables.DisposeAll();

    private void RegisterSpawners() =>
        RegisterSpawner<UnitSpawner>(Container.Resolve<BattleComponentRoster>().UnitNetworkTemplate);

    private void RegisterSpawner<T>(params object[] extraArgs) where T : IDisposable => _clientDisposables.Add(Container.Create<T>(extraArgs));
}
