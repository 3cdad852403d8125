namespace Vortane.Meta.Features.Shop;

/// <summary>
/// Renews a section one interval after the last time, and only once after a longer absence. A new player's first period
/// began at midnight.
/// </summary>
public sealed class RefreshSchedule(IRefreshed section, ITimeService timeService) : IDisposable
{
    private TimeSpan _interval;
    private Action _renew = () => { };
    private Action _updated = () => { };
    private CancellationTokenSource? _following;

    /// <summary>Stored, because the schedule is checked in every frame.</summary>
    private Action<DateTime>? _correct;

    public bool IsDue
    {
        get
        {
            timeService.NotAhead(section.UpdateTimestamp, _correct ??= Correct);
            return section.UpdateTime <= timeService.UtcNow;
        }
    }

    /// <param name="last">The stored time, if there is one.</param>
    public void Begin(TimeSpan interval, DateTime? last)
    {
        _interval = interval;
        // The last days of the calendar only stand in records that were edited by hand.
        if (last >= DateTime.MaxValue - interval)
            last = null;
        SetLast(last ?? timeService.UtcNow.Date);
        // Otherwise a week would begin again with each day's first start, until something is bought.
        section.IsDirty |= last is null && interval > TimeSpan.FromDays(1);
    }

    /// <summary>Checks at once and then in each frame, until it is disposed or called again.</summary>
    /// <param name="renew">Renews the offers.</param>
    /// <param name="updated">Reports that they were renewed.</param>
    public void Follow(Action renew, Action updated)
    {
        Dispose();
        (_renew, _updated) = (renew, updated);
        _following = new CancellationTokenSource();
        FollowAsync(_following.Token).Forget();
    }

    public void Refresh()
    {
        _renew();
        SetLast(timeService.UtcNow);
        section.IsDirty = true;
        _updated();
    }

    public void Dispose() => Cancellation.End(ref _following);

    private async Task FollowAsync(CancellationToken token)
    {
        do
        {
            if (IsDue)
                Refresh();
        }
        while (!token.IsCancellationRequested && !await Wait.NextFrame(token).OrCancelled());
    }

    private void Correct(DateTime now)
    {
        SetLast(now);
        section.IsDirty = true;
    }

    private void SetLast(DateTime last) => (section.UpdateTimestamp, section.UpdateTime) = (last, last + _interval);
}
