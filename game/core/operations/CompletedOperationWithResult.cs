/*
 * Offers a known result as an operation: ToTask finds MoveNext false at its first check and
 * returns Result without waiting a frame.
 */
namespace Vortane.Infrastructure;

/// <inheritdoc cref="CompletedAsyncOperation"/>
public class CompletedOperationWithResult<TResult, TError>(TResult result, TError error) : AsyncOperationWithResult<TResult, TError>
{
    public override bool IsCompleted => true;

    public override TResult Result { get; set; } = result;

    public override TError Error { get; set; } = error;

    public override void Cancel()
    {
    }
}
