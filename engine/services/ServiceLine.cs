namespace Engine;

/// <summary>The connection between the game and its services. On this machine it has neither delay nor failures, unless a test sets them.</summary>
public sealed class ServiceLine
{
    /// <summary>Real seconds that each call takes.</summary>
    public double Delay { get; set; }

    /// <summary>Gets the name of each call, such as "LocalData.Save", and returns the exception that it has to fail with, or null.</summary>
    public Func<string, Exception?>? FailureOf { get; set; }

    internal async Task Cross(string call)
    {
        if (Delay > 0)
            await Wait.RealSeconds(Delay);
        if (FailureOf?.Invoke(call) is { } failure)
            throw failure;
    }
}
