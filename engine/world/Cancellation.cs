namespace Engine;

public static class Cancellation
{
    /// <summary>Cancels and disposes the source, if there is one, and sets it to null.</summary>
    public static void End(ref CancellationTokenSource? source)
    {
        source?.Cancel();
        source?.Dispose();
        source = null;
    }
}
