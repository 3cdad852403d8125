namespace Vortane.Infrastructure;

public static class OperationExtensions
{
    /// <summary>Checks once a frame whether the operation is complete.</summary>
    public static async Task ToTask(this AsyncOperation operation)
    {
        while (operation.MoveNext())
            await Wait.NextFrame();
    }

    /// <summary>Returns the result, whatever the error is.</summary>
    public static async Task<TResult> ToTask<TResult, TError>(this AsyncOperationWithResult<TResult, TError> operation)
    {
        await ToTask((AsyncOperation)operation);
        return operation.Result;
    }
}
