namespace Vortane.Infrastructure;

public abstract class AsyncOperationWithError<TError> : AsyncOperation
{
    public abstract TError Error { get; set; }

    /// <summary>The listeners find the error in place.</summary>
    public virtual void SetCompleted(TError error)
    {
        Error = error;
        IsCompleted = true;
    }
}
