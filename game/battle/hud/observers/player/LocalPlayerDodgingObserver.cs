/*
 * Shows the hero's stamina on the dodge button, split into one segment for each dodge that full
 * stamina allows. The dodge action is looked up once on subscribing, and later events reuse it to
 * decide whether the button can be pressed.
 */
namespace Vortane.Core.Network.Client.Observing;

/// <summary>Keeps the dodge button up to date with the hero's stamina.</summary>
public sealed class LocalPlayerDodgingObserver(IUIPlayerInputMediator inputMediator) : ObjectObserver<UnitNetwork>
{
    private UnitActionConfig? _dodge;

    private IDodgeButton Button => inputMediator.DodgeButton;

    protected override void Subscribe(UnitNetwork hero)
    {
        var (state, actions) = (hero.UnitNetworkState, hero.UnitActionState);
        // Without a config the lookup below is skipped and assigns nothing. The action of the
        // previous hero would then remain.
        _dodge = null;
        // Covers both a missing config and a config without a dodge. Nothing is subscribed then,
        // so the button stays off.
        if (state.UnitConfig?.UnitActionRoster.TryGetAction(UnitActionTypes.Dodge, out _dodge) != true)
        {
            Button.SetInteractable(false);
            return;
        }

        Subscriptions.Add<Action>(UpdateButton, on => state.StaminaChanged += on, off => state.StaminaChanged -= off);
        Subscriptions.Add<Action>(UpdateButton, on => state.BehaviourStateChanged += on, off => state.BehaviourStateChanged -= off);
        Subscriptions.Add<Action>(UpdateButton, on => actions.ActionTypeChanged += on, off => actions.ActionTypeChanged -= off);
        // The cast drops the fraction: a maximum of 100 and a cost of 30 give 3 segments.
        Button.SetSegments((int)(state.MaxStamina / _dodge!.StaminaCost));
        UpdateButton();
    }

    private void UpdateButton()
    {
        if (Observable is not { } hero || _dodge is not { } dodge)
            return;
        var state = hero.UnitNetworkState;
        Button.SetCurrentStamina(state.Stamina, state.MaxStamina);
        // Stamina equal to the cost is enough. During a dodge the button is off, however much is
        // left.
        Button.SetInteractable(hero.CurrentUnitActionType != UnitActionTypes.Dodge && dodge.StaminaCost <= state.Stamina);
    }
}
