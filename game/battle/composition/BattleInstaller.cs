using Vortane.Core.Battle.Client;

namespace Vortane.Core;

/// <summary>
/// Composes a battle in its container: what both sides share when the scene is installed, then the server's and
/// the client's own, each on the side that it wires.
/// </summary>
public sealed class BattleInstaller : SceneInstaller
{
    [Authored] private CustomScriptableInstaller[] _sharedScriptableInstallers = [];
    [Authored] private CustomSceneInstaller[] _sharedSceneInstallers = [];
    [Authored] private Transform _clientObjectsContainer = null!;
    [Authored] private BattleCamera _battleCameraTemplate = null!;
    [Authored] private AssetRef<SceneObject> _battleMediatorTemplate = new();
    [Authored] private CustomScriptableInstaller[] _clientScriptableInstallers = [];
    [Authored] private CustomSceneInstaller[] _clientSceneInstallers = [];
    [Authored] private PlayersSpawnArea _playersSpawnArea = null!;
    [Authored] private CustomScriptableInstaller[] _serverScriptableInstallers = [];
    [Authored] private CustomSceneInstaller[] _serverSceneInstallers = [];

    private Container _container = null!;

    public override void Install(Container container)
    {
        _container = container;
        RunInstallers(_sharedScriptableInstallers, _sharedSceneInstallers);
        container.Bind<AreaRandom>().ToSelf().Single();
        container.Bind<IRandom>().To<GlobalRandom>().Single();
        BindObjectCollections<UnitNetIdCollection, UnitNetwork>();
        container.Bind<PlayerCollectionDecorator>().ToSelf().And<IDisposable>().Single();
        container.Bind<ServerKillService>().ToSelf().Single();
    }

    public void InstallServerBindings()
    {
        RunInstallers(_serverScriptableInstallers, _serverSceneInstallers);
        _container.Bind<PlayersSpawnArea>().ToInstance(_playersSpawnArea);
    }

    public void InstallClientBindings()
    {
        RunInstallers(_clientScriptableInstallers, _clientSceneInstallers);
        _container.Bind<BattleCamera>().ToMethod(container => container.Copy(_battleCameraTemplate, _clientObjectsContainer)).Single();
        InstallHudBindings();
    }

    private void InstallHudBindings()
    {
        var template = _battleMediatorTemplate.LoadNow(World.Content).Get<UIBattleMediator>()
            ?? throw new InvalidOperationException($"The template {_battleMediatorTemplate} has no {nameof(UIBattleMediator)}.");
        _container.Bind<UIBattleMediator>().ToBoth().ToMethod(container => container.Copy(template, _clientObjectsContainer)).Single();
    }

    private void RunInstallers(CustomScriptableInstaller[] assets, CustomSceneInstaller[] components)
    {
        foreach (var installer in assets)
            installer.InstallBindings(_container);
        foreach (var installer in components)
            installer.InstallBindings(_container);
    }

    private void BindObjectCollections<TById, TObject>() where TById : class where TObject : class
    {
        _container.Bind<TById>().ToInterfaces().Single();
        var repository = new ObjectCollectionRepository<TObject>();
        repository.Add(_container.Resolve<IObjectCollection<uint, TObject>>());
        _container.Bind<ObjectCollectionRepository<TObject>>().ToBoth().ToInstance(repository);
    }
}
