namespace Engine;

/// <summary>
/// Waits on the clocks of the world that ticks right now. The code behind an await goes on in the tick, on the
/// loop. A cancelled wait throws; <see cref="TaskExtensions.OrCancelled(ValueTask)"/> ends it silently and tells.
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

    /// <summary>Scaled seconds; 0 or less ends in the next frame, never inside the call.</summary>
    public static ValueTask Seconds(double seconds, CancellationToken token = default) =>
        List.Add(WaitList.WaitKind.Seconds, Clock.Now + seconds - 1e-6, null, token);

    /// <summary>Seconds that pass while the game is paused too.</summary>
    public static ValueTask RealSeconds(double seconds, CancellationToken token = default) =>
        List.Add(WaitList.WaitKind.RealSeconds, Clock.RealNow + seconds - 1e-6, null, token);

    /// <summary>Tests at once, then once a frame.</summary>
    public static ValueTask Until(Func<bool> test, CancellationToken token = default) =>
        !token.IsCancellationRequested && test() ? ValueTask.CompletedTask : List.Add(WaitList.WaitKind.Until, 0, test, token);

    /// <summary>
    /// Ends with the first failure or cancellation, while the others run on. Where every one must have ended
    /// first, as before a second try at saving, use <see cref="Task.WhenAll(Task[])"/>.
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

    /// <summary>The index of the first one to end; its failure is thrown.</summary>
    public static async Task<int> First(params Task[] tasks)
    {
        var winner = await Task.WhenAny(tasks);
        await winner;
        return Array.IndexOf(tasks, winner);
    }
}
