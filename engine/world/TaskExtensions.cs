namespace Engine;

public static class TaskExtensions
{
    /// <summary>Awaits without an exception for a cancellation: true when it was cancelled. Other failures are thrown.</summary>
    public static QuietWait OrCancelled(this ValueTask task) => new(task);

    /// <inheritdoc cref="OrCancelled(ValueTask)"/>
    public static QuietWait OrCancelled(this Task task) => new(new ValueTask(task));

    /// <summary>Starts without awaiting: a failure is logged, a cancellation is silent.</summary>
    public static void Forget(this Task task)
    {
        var log = World.Current.Log;
        if (!task.IsCompletedSuccessfully)
            task.ContinueWith(LogFailure, log, CancellationToken.None, TaskContinuationOptions.ExecuteSynchronously, TaskScheduler.Default);
    }

    private static void LogFailure(Task ended, object? log)
    {
        if (ended.Exception?.InnerException is { } failure and not OperationCanceledException)
            ((Log)log!).Exception(failure);
    }

    /// <inheritdoc cref="Forget(Task)"/>
    public static void Forget(this ValueTask task)
    {
        if (!task.IsCompletedSuccessfully)
            task.AsTask().Forget();
    }

    /// <inheritdoc cref="Forget(Task)"/>
    public static void Forget<T>(this ValueTask<T> task)
    {
        if (!task.IsCompletedSuccessfully)
            task.AsTask().Forget();
    }

    /// <summary>Cancels on behalf of an object: listeners of the token that fail are logged and don't disturb the object.</summary>
    internal static void CancelFor(this CancellationTokenSource source, SceneObject owner)
    {
        try
        {
            source.Cancel();
        }
        catch (AggregateException failure)
        {
            owner.World.Log.Exception(failure, owner.Path);
        }
    }
}
