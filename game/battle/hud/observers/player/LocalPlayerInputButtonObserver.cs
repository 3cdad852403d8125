/*
 * Listens to the hero's dodge, reload, ultimate and ability events and passes each on to the
 * vibration mediator as the same kind of event.
 */
namespace Vortane.Core.Network.Client.Observing;

/// <summary>Makes the device vibrate when a button has done something.</summary>
public sealed class LocalPlayerInputButtonObserver(BattleVibrationMediator vibrationMediator) : ObjectObserver<UnitNetwork>
{
    protected override void Subscribe(UnitNetwork hero)
    {
        var input = hero.UnitNetworkInput;
        Subscriptions.Add<Action>(OnInputButtonClick, on => input.DodgeExecuting += on, off => input.DodgeExecuting -= off);
        Subscriptions.Add<Action>(OnInputButtonClick, on => input.ReloadExecuting += on, off => input.ReloadExecuting -= off);
        Subscriptions.Add<Action>(OnInputButtonClick, on => input.UltimateExecuting += on, off => input.UltimateExecuting -= off);
        // The lambda drops the event's number, which the handler doesn't take. Adding and removing
        // both get it as a parameter, because only an equal delegate can be removed again.
        Subscriptions.Add<Action<int>>(_ => OnInputButtonClick(), on => input.AbilityExecuting += on, off => input.AbilityExecuting -= off);
    }

    private void OnInputButtonClick() => vibrationMediator.HandleEvent(new InputButtonClickedEvent());
}
