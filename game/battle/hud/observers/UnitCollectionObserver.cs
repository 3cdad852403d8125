namespace Vortane.Core.Network.Client.Observing;

/// <summary>Lets a client begin with each unit that comes into its battle, and end with each that goes.</summary>
public sealed class UnitCollectionObserver(
    UnitStateMachineFactory stateMachineFactory, PlayerInputAttacher playerInputAttacher, LocalPlayerCompositeObserver localPlayerObserver)
    : ObjectObserver<IReadOnlyObjectCollection<uint, UnitNetwork>>
{
    protected override void Subscribe(IReadOnlyObjectCollection<uint, UnitNetwork> units)
    {
        Subscriptions.Add(OnAdded, on => units.Added += on, off => units.Added -= off);
        Subscriptions.Add(OnRemoved, on => units.Removed += on, off => units.Removed -= off);
        foreach (var unit in units)
            OnAdded(unit);
    }

    protected override void Unsubscribe(IReadOnlyObjectCollection<uint, UnitNetwork> units)
    {
        foreach (var unit in units)
            OnRemoved(unit);
    }

    private void OnAdded(UnitNetwork unit)
    {
        if (unit.UnitNetworkState.IsInitialized)
            OnInitialized(unit.UnitNetworkState);
        else
            unit.UnitNetworkState.Initialized += OnInitialized;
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

        if (unit.IsClientOnly)
            unit.SetStateMachineHandler(stateMachineFactory.Create(unit));
        unit.ClientInit();
        unit.ViewSpawner.Init();
    }

    private void OnRemoved(UnitNetwork unit)
    {
        unit.UnitNetworkState.Initialized -= OnInitialized;
        playerInputAttacher.DeattachUnit(unit);
        if (unit == localPlayerObserver.Observable)
            localPlayerObserver.RemoveObservable();
        unit.ClientDeinit();
        unit.ViewSpawner.Deinit();
    }
}
