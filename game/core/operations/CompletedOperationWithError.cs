/*
 * Wraps an outcome that is known in advance: a listener is called as soon as it is added, with
 * Error already set.
 */
namespace Vortane.Infrastructure;

/// <inheritdoc cref="CompletedAsyncOperation"/>
public class CompletedOperationWithError<TError>(TError error) : AsyncOperationWithError<TError>
{
    public override bool IsCompleted => true;

    public override TError Error { get; set; } = error;

    public override void Cancel()
    {
    }
}
