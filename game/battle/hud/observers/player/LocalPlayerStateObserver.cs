namespace Vortane.Core.Network.Client.Observing;

/// <summary>Keeps the battle's interface up to date with the state of the local player's hero.</summary>
public sealed class LocalPlayerStateObserver(IUIBattleMediator uiBattleMediator, PlayerCollectionDecorator playerCollection) : ObjectObserver<UnitNetwork>
{
    private readonly Subscriptions _whileDown = new();
    private BehaviourState _stateCache;

    protected override void Subscribe(UnitNetwork hero)
    {
        var state = hero.UnitNetworkState;
        Subscriptions.Add<Action>(OnStateChanged, on => state.BehaviourStateChanged += on, off => state.BehaviourStateChanged -= off);
        OnStateChanged();
    }

    protected override void Unsubscribe(UnitNetwork hero) => Follow(BehaviourState.None);

    private void OnStateChanged()
    {
        var state = Observable!.CurrentBehaviourState;
        uiBattleMediator.InputMediator.SetHandy(state != BehaviourState.Stun);
        Follow(state);
    }

    private void Follow(BehaviourState state)
    {
        if (state == _stateCache)
            return;
        if (state == BehaviourState.Dead)
            GoDown(Observable!);
        else if (_stateCache == BehaviourState.Dead)
            GetUp();
        _stateCache = state;
    }

    private void GoDown(UnitNetwork hero)
    {
        var mechanic = hero.ReanimationMechanic;
        uiBattleMediator.EnableReanimationMode(new ReanimationModeDTO(hero, playerCollection.Where(player => player != hero).ToArray(), mechanic.Progress));
        _whileDown.Add(mechanic.Activated, uiBattleMediator.ActivateReanimationProcess);
        _whileDown.Add(mechanic.Deactivated, uiBattleMediator.StopReanimationProcess);
        _whileDown.Add(mechanic.Restored, uiBattleMediator.ReanimationMediator.EnableWaitingMode);
        // A friend may already be there.
        if (mechanic.IsActive)
            uiBattleMediator.ActivateReanimationProcess();
    }

    private void GetUp()
    {
        _whileDown.Dispose();
        uiBattleMediator.DisableReanimationMode();
    }
}
