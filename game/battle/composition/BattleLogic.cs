namespace Vortane.Core;

/// <summary>The base of the two objects that wire a battle, one on each side.</summary>
public abstract class BattleLogic(NetworkController networkController, Container container, IMissionConfig missionConfig) : IDisposable
{
    protected NetworkController NetworkController { get; } = networkController;
    protected IMissionConfig MissionConfig { get; } = missionConfig;
    protected Container Container { get; } = container;

    /// <summary>None until <see cref="Resolve"/>.</summary>
    protected BattleInstaller BattleInstaller { get; private set; } = null!;

    public abstract void Dispose();

    protected void Resolve()
    {
        BattleInstaller = World.Current.Scenes.Single<BattleInstaller>();
        InitConfigSynchronization();
    }

    /// <summary>Lets configs travel as their identifiers.</summary>
    private void InitConfigSynchronization() => NetworkConfigSync.Init(
        Container.Resolve<IConfigCollection<EquipmentItemConfig>>(),
        Container.Resolve<IConfigCollection<UnitConfig>>());
}
