namespace Vortane.Infrastructure;

public abstract class AsyncOperationWithError<TError> : AsyncOperation
{
    public abstract TError Error { get; set; }

    /// <summary>The error is set before the listeners are called.</summary>
    public virtual void SetCompleted(TError error)
    {
        Error = error;
        IsCompleted = true;
    }
}
