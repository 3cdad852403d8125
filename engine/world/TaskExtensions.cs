namespace Engine;

public static class TaskExtensions
{
    /// <summary>
    /// Awaits without an exception after a cancellation: the result is true if it was cancelled. Other exceptions are
    /// thrown.
    /// </summary>
    public static QuietWait OrCancelled(this ValueTask task) => new(task);

    /// <inheritdoc cref="OrCancelled(ValueTask)"/>
    public static QuietWait OrCancelled(this Task task) => new(new ValueTask(task));

    /// <summary>Doesn't await the task. An exception is logged, a cancellation is ignored.</summary>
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

    /// <summary>
    /// Cancels a token for an object. Exceptions of the token's listeners are logged and don't affect the object.
    /// </summary>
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
