namespace Vortane.Infrastructure;

public abstract class AsyncOperationWithResult<TResult, TError> : AsyncOperationWithError<TError>
{
    public abstract TResult Result { get; set; }

    /// <summary>The listeners find result and error in place.</summary>
    public virtual void SetCompleted(TResult result, TError error)
    {
        Result = result;
        SetCompleted(error);
    }
}
