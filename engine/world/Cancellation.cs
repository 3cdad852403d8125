namespace Engine;

public static class Cancellation
{
    /// <summary>Cancels what runs, if anything does, and forgets it.</summary>
    public static void End(ref CancellationTokenSource? source)
    {
        source?.Cancel();
        source?.Dispose();
        source = null;
    }
}
