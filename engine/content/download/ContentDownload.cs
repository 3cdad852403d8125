using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// A download in progress. <see cref="Done"/> can be read in each frame; awaiting the download ends with it or throws
/// its error.
/// </summary>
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

    /// <summary>The number of bytes, including those of all files that the requested ones refer to.</summary>
    public long Total { get; }

    public long Done => Interlocked.Read(ref _done);

    public bool IsFinished => End.IsCompleted;

    public Task End { get; }

    public TaskAwaiter GetAwaiter() => End.GetAwaiter();
}
