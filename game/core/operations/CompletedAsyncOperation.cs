namespace Vortane.Infrastructure;

/// <summary>An operation that is complete from the start.</summary>
public class CompletedAsyncOperation : AsyncOperation
{
    public override bool IsCompleted => true;

    public override void Cancel()
    {
    }
}
