namespace Vortane.Core.Network.Client.Observing;

/// <summary>Lets the battle's interface follow how the own hero fares.</summary>
public sealed class LocalPlayerStateObserver(IUIPlayerInputMediator inputMediator) : ObjectObserver<UnitNetwork>
{
    protected override void Subscribe(UnitNetwork hero)
    {
        var state = hero.UnitNetworkState;
        Subscriptions.Add<Action>(OnStateChanged, on => state.BehaviourStateChanged += on, off => state.BehaviourStateChanged -= off);
        OnStateChanged();
    }

    private void OnStateChanged() => inputMediator.SetHandy(Observable?.CurrentBehaviourState != BehaviourState.Stun);
}
