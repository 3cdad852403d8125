namespace Vortane.Core.Network.Client.Observing;

/// <summary>Lets a client begin with each unit that comes into its battle, and end with each that goes.</summary>
public sealed class UnitCollectionObserver(
    UnitStateMachineFactory stateMachineFactory, PlayerInputAttacher playerInputAttacher, LocalPlayerCompositeObserver localPlayerObserver, UnitObserverFactory unitObserverFactory,
    IUIBattleMediator battleMediator)
    : CollectionObserver<UnitNetwork>
{
    private readonly Dictionary<UnitNetwork, UnitObserver> _unitObservers = [];

    /// <summary>Whose health is on the screen.</summary>
    private UnitNetwork? _boss;

    protected override void OnAdded(UnitNetwork unit)
    {
        if (unit.UnitNetworkState.IsInitialized)
            OnInitialized(unit.UnitNetworkState);
        else
            unit.UnitNetworkState.Initialized += OnInitialized;
    }

    protected override void OnRemoved(UnitNetwork unit)
    {
        unit.UnitNetworkState.Initialized -= OnInitialized;
        playerInputAttacher.DeattachUnit(unit);
        if (unit == localPlayerObserver.Observable)
            localPlayerObserver.RemoveObservable();
        if (unit == _boss)
        {
            _boss = null;
            battleMediator.BossPhasesMediator.Deinit();
        }

        unit.ClientDeinit();
        unit.ViewSpawner.Deinit();
        if (_unitObservers.Remove(unit, out var observer))
            observer.Dispose();
    }

    private void OnInitialized(UnitNetworkState state)
    {
        state.Initialized -= OnInitialized;
        var unit = state.UnitNetwork;
        if (unit.IsLocalPlayer)
        {
            playerInputAttacher.AttachToUnit(unit);
            localPlayerObserver.SetObservable(unit);
        }

        // One of a single phase is a boss too, and so is one in his last.
        if (state.UnitConfig is { IsBoss: true } or { UnitPhaseConfig: not null })
        {
            _boss = unit;
            battleMediator.BossPhasesMediator.Init(state);
        }

        if (unit.IsClientOnly)
            unit.SetStateMachineHandler(stateMachineFactory.Create(unit));
        unit.ClientInit();
        unit.ViewSpawner.Init();
        var observer = unitObserverFactory.Create();
        observer.SetObservable(unit);
        _unitObservers[unit] = observer;
    }
}
