namespace Vortane.Infrastructure;

public static class OperationExtensions
{
    /// <summary>Asks the operation once a frame whether it is complete.</summary>
    public static async Task ToTask(this AsyncOperation operation)
    {
        while (operation.MoveNext())
            await Wait.NextFrame();
    }

    /// <summary>Gives the result, whatever the error says.</summary>
    public static async Task<TResult> ToTask<TResult, TError>(this AsyncOperationWithResult<TResult, TError> operation)
    {
        await ToTask((AsyncOperation)operation);
        return operation.Result;
    }
}
