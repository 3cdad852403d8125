/*
 * Takes a unit through its life on the client: input, boss display, state machine, view and its
 * own observer. The setup needs the unit's state to be initialized, so it runs at once or waits
 * for the event. Removal undoes the setup, and must also cope with units that leave before it has
 * run.
 */
namespace Vortane.Core.Network.Client.Observing;

/// <summary>Sets up a client's displays for each unit that comes into the battle, and removes them when it leaves.</summary>
public sealed class UnitCollectionObserver(
    UnitStateMachineFactory stateMachineFactory, PlayerInputAttacher playerInputAttacher, LocalPlayerCompositeObserver localPlayerObserver, UnitObserverFactory unitObserverFactory,
    IUIBattleMediator battleMediator)
    : CollectionObserver<UnitNetwork>
{
    private readonly Dictionary<UnitNetwork, UnitObserver> _unitObservers = [];

    /// <summary>The boss whose health is on the screen.</summary>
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
        // Needed for a unit that leaves while still waiting; otherwise a late event would set it
        // up after its removal. Taking off a handler that is not there does nothing.
        unit.UnitNetworkState.Initialized -= OnInitialized;
        playerInputAttacher.DeattachUnit(unit);
        if (unit == localPlayerObserver.Observable)
            localPlayerObserver.RemoveObservable();
        // Another boss may have taken over the display since. Then the removal of this one leaves
        // it alone.
        if (unit == _boss)
        {
            _boss = null;
            battleMediator.BossPhasesMediator.Deinit();
        }

        unit.ClientDeinit();
        unit.ViewSpawner.Deinit();
        // There is no observer if the unit was never initialized.
        if (_unitObservers.Remove(unit, out var observer))
            observer.Dispose();
    }

    private void OnInitialized(UnitNetworkState state)
    {
        // The setup is to run once for each time the unit is added. When it was called directly
        // there is no handler to take off, which does no harm.
        state.Initialized -= OnInitialized;
        var unit = state.UnitNetwork;
        if (unit.IsLocalPlayer)
        {
            playerInputAttacher.AttachToUnit(unit);
            localPlayerObserver.SetObservable(unit);
        }

        // Bosses with a single phase count too, and so does the last phase of others.
        if (state.UnitConfig is { IsBoss: true } or { UnitPhaseConfig: not null })
        {
            // A later boss replaces the earlier one, and only the removal of the one kept here
            // closes the display.
            _boss = unit;
            battleMediator.BossPhasesMediator.Init(state);
        }

        if (unit.IsClientOnly)
            unit.SetStateMachineHandler(stateMachineFactory.Create(unit));
        unit.ClientInit();
        unit.ViewSpawner.Init();
        var observer = unitObserverFactory.Create();
        observer.SetObservable(unit);
        // Kept so that the removal of the unit can dispose the observer and, with it, the
        // subscriptions it made.
        _unitObservers[unit] = observer;
    }
}
