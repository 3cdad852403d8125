namespace Vortane.Infrastructure;

/// <summary>An operation that was over from the start.</summary>
public class CompletedAsyncOperation : AsyncOperation
{
    public override bool IsCompleted => true;

    public override void Cancel()
    {
    }
}
