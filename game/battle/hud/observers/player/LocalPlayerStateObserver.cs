/*
 * Follows the behaviour state of the observed hero: a stun makes the input unhandy, and death
 * opens the reanimation mode until the state changes again. ShowState reads the current state, and
 * Follow compares it with the last one, so that GoDown and GetUp run only when the hero enters or
 * leaves Dead.
 */
namespace Vortane.Core.Network.Client.Observing;

/// <summary>Keeps the battle's interface up to date with the state of the local player's hero.</summary>
public sealed class LocalPlayerStateObserver(IUIBattleMediator uiBattleMediator, PlayerCollectionDecorator playerCollection) : ObjectObserver<UnitNetwork>
{
    /// <summary>
    /// Kept apart from Subscriptions, because these end when the hero gets up while the state is
    /// still observed. It is filled again at the next death, after Dispose.
    /// </summary>
    private readonly Subscriptions _whileDown = new();
    private BehaviourState _stateCache;

    protected override void Subscribe(UnitNetwork hero)
    {
        var state = hero.UnitNetworkState;
        Subscriptions.Add<Action>(() => ShowState(isTeamComplete: true), on => state.BehaviourStateChanged += on, off => state.BehaviourStateChanged -= off);
        // Players who come back may find their hero down, before most of the team has been added.
        ShowState(isTeamComplete: false);
    }

    /// <summary>
    /// None counts as leaving Dead, so a hero who is down doesn't leave the reanimation mode open.
    /// It also resets the cache for the next hero.
    /// </summary>
    protected override void Unsubscribe(UnitNetwork hero) => Follow(BehaviourState.None);

    private void ShowState(bool isTeamComplete)
    {
        var state = Observable!.CurrentBehaviourState;
        uiBattleMediator.InputMediator.SetHandy(state != BehaviourState.Stun);
        Follow(state, isTeamComplete);
    }

    private void Follow(BehaviourState state, bool isTeamComplete = true)
    {
        // Without this, a second report of Dead would subscribe to the mechanic twice.
        if (state == _stateCache)
            return;
        if (state == BehaviourState.Dead)
            GoDown(Observable!, isTeamComplete);
        else if (_stateCache == BehaviourState.Dead)
            GetUp();
        _stateCache = state;
    }

    private void GoDown(UnitNetwork hero, bool isTeamComplete)
    {
        var mechanic = hero.ReanimationMechanic;
        var friends = playerCollection.Where(player => player != hero);
        // The array fixes who the friends are now. The lazy query is run when it is read, so it
        // also finds players added until then.
        uiBattleMediator.EnableReanimationMode(new ReanimationModeDTO(hero, isTeamComplete ? friends.ToArray() : friends, mechanic.Progress));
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
