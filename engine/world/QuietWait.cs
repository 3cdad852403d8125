using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// Awaits a task; the result is true if it was cancelled, instead of an exception. It is a struct, because many loops
/// wait for every frame this way and should not allocate.
/// </summary>
public readonly struct QuietWait(ValueTask task)
{
    public Awaiter GetAwaiter() => new(task.GetAwaiter());

    public readonly struct Awaiter(ValueTaskAwaiter task) : ICriticalNotifyCompletion
    {
        public bool IsCompleted => task.IsCompleted;

        public bool GetResult()
        {
            try
            {
                task.GetResult();
                return false;
            }
            catch (OperationCanceledException)
            {
                return true;
            }
        }

        public void OnCompleted(Action continuation) => task.OnCompleted(continuation);

        public void UnsafeOnCompleted(Action continuation) => task.UnsafeOnCompleted(continuation);
    }
}
