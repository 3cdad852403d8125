using System.Collections.Concurrent;
using System.Diagnostics;

namespace Engine;

/// <summary>
/// Resumes asynchronous methods on the loop if another thread has completed what they awaited. After tasks that
/// complete on the loop itself, they continue at once, because the runtime sees that this context is the current one.
/// </summary>
internal sealed class LoopContext(World world) : SynchronizationContext
{
    private readonly ConcurrentQueue<(SendOrPostCallback Callback, object? State)> _posted = new();

    /// <summary>Whether there is something to resume.</summary>
    public bool HasReady => !_posted.IsEmpty;

    public override void Post(SendOrPostCallback callback, object? state) => _posted.Enqueue((callback, state));

    public override void Send(SendOrPostCallback callback, object? state)
    {
        if (Current == this)
            callback(state);
        else
            throw new NotSupportedException("Other threads post to the loop; they can't wait for it.");
    }

    public override SynchronizationContext CreateCopy() => this;

    /// <summary>Waits up to a millisecond for something to resume.</summary>
    public void AwaitReady()
    {
        // SpinWait.SpinUntil can take 16 ms on Windows: before .NET 11, its clock has no smaller steps there.
        var start = Stopwatch.GetTimestamp();
        var spin = new SpinWait();
        while (!HasReady && Stopwatch.GetElapsedTime(start).TotalMilliseconds < 1)
            spin.SpinOnce(sleep1Threshold: -1);
    }

    public void Run()
    {
        // Only callbacks that were there at the beginning: those posted meanwhile wait for the next call.
        for (var left = _posted.Count; left > 0 && _posted.TryDequeue(out var post); left--)
        {
            try
            {
                post.Callback(post.State);
            }
            catch (Exception failure)
            {
                world.Log.Exception(failure);
            }
        }
    }
}
