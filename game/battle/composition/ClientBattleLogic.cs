namespace Vortane.Core;

/// <summary>Wires the client's side of a battle, then sends the player's record, for which the server spawns a unit.</summary>
public sealed class ClientBattleLogic(
    ClientBattleStateArgs args, NetworkController networkController, Container battleContainer, IMissionConfig missionConfig)
    : BattleLogic(networkController, battleContainer, missionConfig)
{
    public void Init()
    {
        Resolve();
        BattleInstaller.InstallClientBindings();
        foreach (var feature in BattleFeatures.All)
            feature.RegisterObservers(this);
        foreach (var feature in BattleFeatures.All)
            feature.RegisterSpawners(this);
        foreach (var feature in BattleFeatures.All)
            feature.StartClient(this);
        // Sent last, because the server then spawns objects whose handlers must already exist.
        World.Network.Client.Send(args.LobbyDto);
        NetworkController.OnClientDisconnectEvent += OnClientDisconnected;
    }

    public override void Dispose()
    {
        NetworkController.OnClientDisconnectEvent -= OnClientDisconnected;
        DisposeKept();
    }

    /// <summary>Creates an observer and lets it watch the battle's object of that type.</summary>
    public void RegisterObserver<TObserver, TObservable>(params object[] extraArgs)
        where TObserver : ObjectObserver<TObservable> where TObservable : class =>
        Register<TObserver>(extraArgs).SetObservable(Container.Resolve<TObservable>());

    public void RegisterSpawner<T>(params object[] extraArgs) where T : IDisposable => Register<T>(extraArgs);

    /// <summary>The factory belongs to its spawner.</summary>
    public void RegisterSpawner<TFactory, TSpawner>() where TFactory : class where TSpawner : IDisposable =>
        Register<TSpawner>(Container.Create<TFactory>());

    private void OnClientDisconnected() => DisposeKept();
}
