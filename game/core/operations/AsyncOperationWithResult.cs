namespace Vortane.Infrastructure;

public abstract class AsyncOperationWithResult<TResult, TError> : AsyncOperationWithError<TError>
{
    public abstract TResult Result { get; set; }

    /// <summary>Result and error are set before the listeners are called.</summary>
    public virtual void SetCompleted(TResult result, TError error)
    {
        Result = result;
        SetCompleted(error);
    }
}
