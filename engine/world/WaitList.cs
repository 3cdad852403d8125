/*
 * Backs the engine's awaitable waits with pooled objects, so that a repeated wait can reuse one
 * instead of allocating. Adding a wait puts it in one of two lists, which the world goes through
 * once per tick: one after the frame hooks, the other after drawing. A wait that has ended runs
 * its awaiting method within that pass, and reading the result puts the object back in the pool.
 * Each returned task may therefore be awaited only once.
 */
using System.Threading.Tasks.Sources;

namespace Engine;

/// <summary>
/// All waits of a world, in the order in which they began. A cancelled wait ends on the loop at its next check, never
/// within the call that cancels it.
/// </summary>
internal sealed class WaitList(World world)
{
    private readonly List<Wait> _frame = [];
    private readonly List<Wait> _endOfFrame = [];
    private readonly Stack<Wait> _pool = new();

    public ValueTask Add(WaitKind kind, double until, Func<bool>? test, CancellationToken token)
    {
        if (token.IsCancellationRequested)
            return ValueTask.FromCanceled(token);
        var wait = _pool.Count > 0 ? _pool.Pop() : new Wait(this);
        wait.Set(kind, until, test, token, world.Clock.Frame);
        (kind == WaitKind.EndOfFrame ? _endOfFrame : _frame).Add(wait);
        return new ValueTask(wait, wait.Version);
    }

    public void ResumeDue() => Resume(_frame);

    public void ResumeEndOfFrame() => Resume(_endOfFrame);

    private void Resume(List<Wait> waits)
    {
        // Continuations run inside TryEnd and may add to this same list. The count taken here
        // leaves such additions for the next pass. With A, B, C, if B ends and adds D, the list
        // becomes A, C, C, D, and removing one entry at index 2 leaves A, C, D.
        var count = waits.Count;
        var kept = 0;
        for (var i = 0; i < count; i++)
        {
            var wait = waits[i];
            if (wait.TryEnd(world.Clock))
                continue;
            waits[kept++] = wait;
        }

        // Waits that were added meanwhile follow the remaining ones.
        if (kept < count)
            waits.RemoveRange(kept, count - kept);
    }

    internal enum WaitKind : byte
    {
        Frames,
        EndOfFrame,
        Seconds,
        RealSeconds,
        Until,
    }

    private sealed class Wait(WaitList owner) : IValueTaskSource
    {
        private ManualResetValueTaskSourceCore<bool> _core;
        private WaitKind _kind;
        /// <summary>
        /// A frame number, scaled seconds or real seconds, depending on the kind; EndOfFrame and
        /// Until ignore it.
        /// </summary>
        private double _until;
        private Func<bool>? _test;
        private CancellationToken _token;
        private long _madeIn;

        public short Version => _core.Version;

        public void Set(WaitKind kind, double until, Func<bool>? test, CancellationToken token, long frame)
        {
            _kind = kind;
            _until = until;
            _test = test;
            _token = token;
            _madeIn = frame;
        }

        public bool TryEnd(Clock clock)
        {
            // Comes first, so cancellation wins over a wait that is also due, and the test isn't
            // called any more.
            if (_token.IsCancellationRequested)
            {
                _core.SetException(new OperationCanceledException(_token));
                return true;
            }

            bool due;
            try
            {
                // The order of the cases matters: EndOfFrame may end in the frame that made it,
                // while the others need a later one. Seconds(0) begun by a hook in frame 10 is
                // checked in that same frame, but ends in frame 11.
                due = _kind switch
                {
                    WaitKind.EndOfFrame => true,
                    _ when clock.Frame <= _madeIn => false,
                    WaitKind.Frames => clock.Frame >= _until,
                    WaitKind.Seconds => clock.Now >= _until,
                    WaitKind.RealSeconds => clock.RealNow >= _until,
                    _ => _test!(),
                };
            }
            catch (Exception failure)
            {
                // The exception reaches the awaiting method; if it escaped, Resume would stop
                // before removing the waits already ended.
                _core.SetException(failure);
                return true;
            }

            // SetResult can run the continuation, which may recycle this object and even begin a
            // new wait with it, so only the local is read afterwards.
            if (due)
                _core.SetResult(true);
            return due;
        }

        public ValueTaskSourceStatus GetStatus(short version) => _core.GetStatus(version);

        // Without a context, the continuation runs within SetResult, which is only called on the loop.
        public void OnCompleted(Action<object?> continuation, object? state, short version, ValueTaskSourceOnCompletedFlags flags) =>
            _core.OnCompleted(continuation, state, version, flags & ~ValueTaskSourceOnCompletedFlags.UseSchedulingContext);

        public void GetResult(short version)
        {
            try
            {
                _core.GetResult(version);
            }
            finally
            {
                // Reset changes the version, so it has to precede the push: the next Add hands out
                // the new one.
                _core.Reset();
                _test = null;
                _token = default;
                owner._pool.Push(this);
            }
        }
    }
}
