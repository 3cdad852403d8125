using System.Collections;

namespace Vortane.Infrastructure;

/// <summary>
/// An operation that ends later. Listen to <see cref="Completed"/>, or poll it with MoveNext, which is true until it is
/// complete. <see cref="OperationExtensions.ToTask(AsyncOperation)"/> makes it awaitable.
/// </summary>
public abstract class AsyncOperation : IEnumerator
{
    private Action<AsyncOperation>? _completed;
    private bool _isCompleted;

    /// <summary>A listener that is added after the end is called at once.</summary>
    public virtual event Action<AsyncOperation> Completed
    {
        add
        {
            if (IsCompleted)
                value(this);
            else
                _completed += value;
        }
        remove => _completed -= value;
    }

    /// <summary>Setting it calls the listeners, once. It can't be undone.</summary>
    public virtual bool IsCompleted
    {
        get => _isCompleted;
        set
        {
            if (!value || _isCompleted)
                return;
            _isCompleted = true;
            InvokeCompletedEvent();
        }
    }

    public virtual object? Current => null;

    public virtual bool MoveNext() => !IsCompleted;

    public abstract void Cancel();

    public virtual void Reset()
    {
    }

    /// <summary>Calls the listeners whether it is complete or not.</summary>
    public void InvokeCompletedEvent() => _completed?.Invoke(this);
}
