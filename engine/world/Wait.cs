namespace Engine;

/// <summary>
/// Waits on the clocks of the current world. The code after an await continues on the loop, within a tick. A cancelled
/// wait throws an exception, unless <see cref="TaskExtensions.OrCancelled(ValueTask)"/> is used.
/// </summary>
public static class Wait
{
    private static WaitList List => World.Current.Waits;
    private static Clock Clock => World.Current.Clock;

    /// <summary>Until the next frame, after its frame hooks.</summary>
    public static ValueTask NextFrame(CancellationToken token = default) => Frames(1, token);

    public static ValueTask Frames(int count, CancellationToken token = default) =>
        List.Add(WaitList.WaitKind.Frames, Clock.Frame + Math.Max(count, 1), null, token);

    /// <summary>Until this frame has been drawn.</summary>
    public static ValueTask EndOfFrame(CancellationToken token = default) => List.Add(WaitList.WaitKind.EndOfFrame, 0, null, token);

    /// <summary>In scaled seconds. With 0 or less it ends in the next frame, never within the call.</summary>
    public static ValueTask Seconds(double seconds, CancellationToken token = default) =>
        List.Add(WaitList.WaitKind.Seconds, Clock.Now + seconds - 1e-6, null, token);

    /// <summary>In real seconds, which also pass while the game is paused.</summary>
    public static ValueTask RealSeconds(double seconds, CancellationToken token = default) =>
        List.Add(WaitList.WaitKind.RealSeconds, Clock.RealNow + seconds - 1e-6, null, token);

    /// <summary>Tests the condition at once and then in each frame.</summary>
    public static ValueTask Until(Func<bool> test, CancellationToken token = default) =>
        !token.IsCancellationRequested && test() ? ValueTask.CompletedTask : List.Add(WaitList.WaitKind.Until, 0, test, token);

    /// <summary>
    /// Ends with the first exception or cancellation, while the other tasks continue. To wait until all have ended, for
    /// example before saving again, use <see cref="Task.WhenAll(Task[])"/>.
    /// </summary>
    public static async Task All(params Task[] tasks)
    {
        var left = tasks.ToList();
        while (left.Count > 0)
        {
            var ended = await Task.WhenAny(left);
            left.Remove(ended);
            await ended;
        }
    }

    /// <summary>Returns the index of the first task that ends. If that one has failed, its exception is thrown.</summary>
    public static async Task<int> First(params Task[] tasks)
    {
        var winner = await Task.WhenAny(tasks);
        await winner;
        return Array.IndexOf(tasks, winner);
    }
}
