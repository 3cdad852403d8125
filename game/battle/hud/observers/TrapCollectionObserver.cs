/*
 * Shows a trap's progress bar while the trap holds the local player's unit. Each trap gets its own
 * subscriptions to capture and loss, which are disposed when that trap goes. Both events and both
 * ends of a trap's life pass through the same check for the local player.
 */
namespace Vortane.Core.Network.Client.Observing;

/// <summary>Shows the player how much longer a trap will hold the hero.</summary>
public sealed class TrapCollectionObserver(ISpecialProgressBarsPanel panel) : CollectionObserver<ITrap>
{
    /// <summary>
    /// Kept by trap, so that removing one leaves the others' subscriptions alone.
    /// </summary>
    private readonly Dictionary<ITrap, Subscriptions> _traps = [];

    protected override void OnAdded(ITrap trap)
    {
        var (state, subscriptions) = (trap.State, new Subscriptions());
        subscriptions.Add<ITrapState.UnitAction>(unitId => ShowProgressIfCapturedLocal(trap, unitId), on => state.UnitCaptured += on, off => state.UnitCaptured -= off);
        subscriptions.Add<ITrapState.UnitAction>(unitId => HideProgressIfLostLocal(trap, unitId), on => state.UnitLost += on, off => state.UnitLost -= off);
        _traps.Add(trap, subscriptions);
        // A trap may already hold the hero when it is first seen, and no event will tell of that.
        ShowProgressIfCapturedLocal(trap, state.CapturedUnitId);
    }

    protected override void OnRemoved(ITrap trap)
    {
        if (_traps.Remove(trap, out var subscriptions))
            subscriptions.Dispose();
        // The loss event is no longer heard at this point, so a trap that goes while it holds the
        // hero has its bar hidden here.
        HideProgressIfLostLocal(trap, trap.State.CapturedUnitId);
    }

    /// <summary>
    /// Zero stands for no unit. While there is no local player the right side is null, which equals
    /// no id.
    /// </summary>
    private static bool IsLocalPlayer(uint unitId) => unitId != 0 && unitId == LocalPlayerProvider.LocalPlayer.OrNull()?.NetId;

    private void ShowProgressIfCapturedLocal(ITrap trap, uint unitId)
    {
        if (IsLocalPlayer(unitId))
            panel.ShowProgressFor(trap);
    }

    private void HideProgressIfLostLocal(ITrap trap, uint unitId)
    {
        if (IsLocalPlayer(unitId))
            panel.HideProgressFor(trap);
    }
}
