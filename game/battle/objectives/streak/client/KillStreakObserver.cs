namespace Vortane.Core.Network.Client.Observing;

/// <summary>Shows the team the number of kills in the streak.</summary>
public sealed class KillStreakObserver(IHudMediator hud, KillStreakClientHandler handler) : ObjectObserver<IReadOnlyKillStreakState>
{
    /// <summary>The number of kills from which the streak is shown.</summary>
    private const int Least = 3;

    private bool _isShown;

    protected override void Subscribe(IReadOnlyKillStreakState streak)
    {
        Subscriptions.Add<Action<KillStreakData>>(_ => OnStreakCountChanged(streak.StreakCount), on => streak.StreakCountChanged += on, off => streak.StreakCountChanged -= off);
        // Clients get no event for the end, so they use the clock.
        Subscriptions.Add<Action>(ShowEnd, on => handler.Timer.Elapsed += on, off => handler.Timer.Elapsed -= off);
    }

    private void OnStreakCountChanged(int count)
    {
        if (count < Least)
        {
            // The server may have ended the last streak a moment before this side's clock.
            ShowEnd();
            return;
        }

        hud.KillStreak.SetKillCount(count);
        if (!_isShown)
            hud.KillStreak.ShowStreak();
        _isShown = true;
    }

    private void ShowEnd()
    {
        if (_isShown)
            hud.KillStreak.ShowResult();
        _isShown = false;
    }
}
