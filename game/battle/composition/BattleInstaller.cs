namespace Vortane.Core;

/// <summary>
/// Composes a battle in its container: the shared parts when the scene is installed, then those of the server and of
/// the client when that side is wired. It holds what the features need from the scene.
/// </summary>
public sealed class BattleInstaller : SceneInstaller
{
    [Authored] private ServiceRoster _serviceRoster = null!;
    [Authored] private SimulationTime _simulationTime = null!;
    [Authored] private ReanimationSettings _reanimationSettings = null!;
    [Authored] private KillStreakState _killStreakState = null!;
    [Authored] private KillStreakConfig _killStreakConfig = null!;
    [Authored] private CustomScriptableInstaller[] _sharedScriptableInstallers = [];
    [Authored] private CustomSceneInstaller[] _sharedSceneInstallers = [];
    [Authored] private Transform _clientObjectsContainer = null!;
    [Authored] private PathPainter _pathPainter = null!;
    [Authored] private BattleCamera _battleCameraTemplate = null!;
    [Authored] private AssetRef<SceneObject> _battleMediatorTemplate = new();
    [Authored] private CustomScriptableInstaller[] _clientScriptableInstallers = [];
    [Authored] private CustomSceneInstaller[] _clientSceneInstallers = [];
    [Authored] private PlayersSpawnArea _playersSpawnArea = null!;
    [Authored] private CustomScriptableInstaller[] _serverScriptableInstallers = [];
    [Authored] private CustomSceneInstaller[] _serverSceneInstallers = [];

    /// <summary>The battle's own; null until the scene is installed.</summary>
    public Container Container { get; private set; } = null!;

    public ServiceRoster ServiceRoster => _serviceRoster;

    public SimulationTime SimulationTime => _simulationTime;

    public ReanimationSettings ReanimationSettings => _reanimationSettings;

    public KillStreakState KillStreakState => _killStreakState;

    public KillStreakConfig KillStreakConfig => _killStreakConfig;

    /// <summary>The parent of the client's camera and interface.</summary>
    public Transform ClientObjectsContainer => _clientObjectsContainer;

    public PathPainter PathPainter => _pathPainter;

    public BattleCamera BattleCameraTemplate => _battleCameraTemplate;

    public AssetRef<SceneObject> BattleMediatorTemplate => _battleMediatorTemplate;

    public PlayersSpawnArea PlayersSpawnArea => _playersSpawnArea;

    public override void Install(Container container)
    {
        Container = container;
        BattleLayers.Apply(World.Physics);
        RunInstallers(_sharedScriptableInstallers, _sharedSceneInstallers);
        container.Bind<AreaRandom>().ToSelf().Single();
        container.Bind<IRandom>().To<GlobalRandom>().Single();
        foreach (var feature in BattleFeatures.All)
            feature.BindShared(this);
    }

    public void InstallServerBindings()
    {
        RunInstallers(_serverScriptableInstallers, _serverSceneInstallers);
        Container.Bind<ObjectCommandReceiverRepository>().ToBoth().ToInstance(new ObjectCommandReceiverRepository());
        Container.Bind<ObjectCommandSenderRepository>().ToBoth().ToInstance(new ObjectCommandSenderRepository());
        foreach (var feature in BattleFeatures.All)
            feature.BindServer(this);
    }

    public void InstallClientBindings()
    {
        RunInstallers(_clientScriptableInstallers, _clientSceneInstallers);
        foreach (var feature in BattleFeatures.All)
            feature.BindClient(this);
    }

    /// <summary>Binds a collection of the objects of one kind, which finds them by their network identifier.</summary>
    public void BindObjectCollections<TById, TObject>() where TById : class where TObject : class =>
        BindCollection<TById, uint, TObject>(BindRepository<TObject>());

    /// <summary>
    /// Binds two collections of the objects of one kind, which find them by their network identifier and by the
    /// collider that a query has hit.
    /// </summary>
    public void BindObjectCollections<TById, TByCollider, TObject>() where TById : class where TByCollider : class where TObject : class
    {
        var repository = BindRepository<TObject>();
        BindCollection<TById, uint, TObject>(repository);
        BindCollection<TByCollider, Collider, TObject>(repository);
    }

    /// <summary>Binds the channel on which the server's logic requests new objects of one kind.</summary>
    public void BindCommands<T>()
    {
        var receiver = new ObjectCommandReceiver<T>();
        var sender = new ObjectCommandSender<T>(receiver);
        Container.Resolve<ObjectCommandReceiverRepository>().Add(receiver);
        Container.Resolve<ObjectCommandSenderRepository>().Add(sender);
        Container.Bind<ObjectCommandReceiver<T>>().ToBoth().ToInstance(receiver);
        Container.Bind<ObjectCommandSender<T>>().ToBoth().ToInstance(sender);
    }

    private ObjectCollectionRepository<TObject> BindRepository<TObject>()
    {
        var repository = new ObjectCollectionRepository<TObject>();
        Container.Bind<ObjectCollectionRepository<TObject>>().ToBoth().ToInstance(repository);
        return repository;
    }

    private void BindCollection<TCollection, TKey, TObject>(ObjectCollectionRepository<TObject> repository) where TCollection : class
    {
        Container.Bind<TCollection>().ToInterfaces().Single();
        repository.Add(Container.Resolve<IObjectCollection<TKey, TObject>>());
    }

    private void RunInstallers(CustomScriptableInstaller[] assets, CustomSceneInstaller[] components)
    {
        foreach (var installer in assets)
            installer.InstallBindings(Container);
        foreach (var installer in components)
            installer.InstallBindings(Container);
    }
}
