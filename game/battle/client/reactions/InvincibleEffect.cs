/*
 * Switches the blink component whenever the unit's invincibility changes: the event only reports a
 * change, and OnChanged reads the new state itself. Creation and Deinit switch it off, so a view
 * without a unit doesn't blink.
 */
namespace Vortane.Core.Battle.Client.Unit;

/// <summary>Makes a unit blink while it is invincible.</summary>
public sealed class InvincibleEffect : UnitNetworkComponent
{
    [Authored, Fill(From.Own | From.Children)] private BlinkComponent _blinkComponent = null!;

    public override void Init(BattleUnitView unitView, AudioService? audioService)
    {
        base.Init(unitView, audioService);
        var state = Unit!.UnitNetworkState;
        Subscriptions.Add<Action>(OnChanged, on => state.IsInvincibleChanged += on, off => state.IsInvincibleChanged -= off);
    }

    public override void Deinit()
    {
        base.Deinit();
        // The component may have been destroyed before Deinit runs.
        if (_blinkComponent.Exists())
            StopInvincible();
    }

    [Callable]
    public void StartInvincible() => _blinkComponent.Enable();

    [Callable]
    public void StopInvincible() => _blinkComponent.Disable();

    protected override void WhenCreated() => StopInvincible();

    private void OnChanged()
    {
        // The pattern also fails when there is no unit, which stops the blinking.
        if (Unit is { UnitNetworkState.IsInvincible: true })
            StartInvincible();
        else
            StopInvincible();
    }
}
