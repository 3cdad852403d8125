using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>A download under way: ask it each frame how far it is, and await it for its end or its failure.</summary>
public sealed class ContentDownload
{
    private long _done;

    internal ContentDownload(long total, Func<Action<int>, Task> fetch)
    {
        Total = total;
        End = total == 0 ? Task.CompletedTask : Task.Run(() => fetch(count => Interlocked.Add(ref _done, count)));
    }

    /// <summary>A download that could not begin: awaiting its end throws the reason.</summary>
    internal ContentDownload(Exception failure) => End = Task.FromException(failure);

    /// <summary>In bytes, everything that is needed included.</summary>
    public long Total { get; }

    public long Done => Interlocked.Read(ref _done);

    public bool IsFinished => End.IsCompleted;

    public Task End { get; }

    public TaskAwaiter GetAwaiter() => End.GetAwaiter();
}
