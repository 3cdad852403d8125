/*
 * Sets the reload button from the hero's behaviour state and patron count. A change of state
 * starts the button's reload or stops it, and after a stop the count decides whether it can be
 * pressed.
 */
namespace Vortane.Core.Network.Client.Observing;

/// <summary>Keeps the reload button up to date with the hero's magazine.</summary>
public sealed class LocalPlayerReloadingObserver(IUIPlayerInputMediator inputMediator) : ObjectObserver<UnitNetwork>
{
    private IReloadButton Button => inputMediator.ReloadButton;

    protected override void Subscribe(UnitNetwork hero)
    {
        var state = hero.UnitNetworkState;
        Subscriptions.Add<Action>(OnPatronsCountChanged, on => state.PatronsCountChanged += on, off => state.PatronsCountChanged -= off);
        Subscriptions.Add<Action>(OnBehaviourStateChanged, on => state.BehaviourStateChanged += on, off => state.BehaviourStateChanged -= off);
        inputMediator.WeaponPanel.Init(state);
        OnBehaviourStateChanged();
    }

    private void OnPatronsCountChanged()
    {
        // With 2 of 3 patrons the button can be pressed, with 3 of 3 it can't. Changes during a
        // reload are passed over, and the count is read again when the state changes.
        if (Observable is { UnitNetworkState: var state } && state.BehaviourState != BehaviourState.Reload)
            Button.SetInteractable(state.PatronsCount != state.MaxPatrons);
    }

    private void OnBehaviourStateChanged()
    {
        if (Observable is not { UnitNetworkState: var state })
            return;
        if (state.BehaviourState == BehaviourState.Reload)
        {
            // Only the time left, since the hero may already be reloading when Subscribe shows the
            // first state.
            Button.StartReload(state.ReloadLeft.ToTimeSpan());
            return;
        }

        Button.StopReload();
        // After its cooldown a button becomes ready, but the magazine may be full.
        OnPatronsCountChanged();
    }
}
