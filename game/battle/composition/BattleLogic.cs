namespace Vortane.Core;

/// <summary>The base of the two objects that wire a battle, one on each side.</summary>
public abstract class BattleLogic(NetworkController networkController, Container container, IMissionConfig missionConfig) : IDisposable
{
    private readonly List<IDisposable> _disposables = [];

    public Container Container { get; } = container;

    public IMissionConfig MissionConfig { get; } = missionConfig;

    protected World World => NetworkController.World;

    protected NetworkController NetworkController { get; } = networkController;

    /// <summary>Null until <see cref="Resolve"/>.</summary>
    protected BattleInstaller BattleInstaller { get; private set; } = null!;

    /// <summary>Lets the container create an object, and disposes it with this side of the battle.</summary>
    public T Register<T>(params object[] extraArgs) where T : IDisposable => Keep(Container.Create<T>(extraArgs));

    /// <summary>Disposes an object with this side of the battle.</summary>
    public T Keep<T>(T disposable) where T : IDisposable
    {
        _disposables.Add(disposable);
        return disposable;
    }

    public abstract void Dispose();

    /// <summary>Disposes all these objects, the oldest first.</summary>
    protected void DisposeKept() => _disposables.DisposeAll();

    protected void Resolve()
    {
        BattleInstaller = World.Scenes.Single<BattleInstaller>();
        NetworkConfigSync.Init(Container);
    }
}
