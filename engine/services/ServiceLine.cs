namespace Engine;

/// <summary>The way from the game to its services. On this machine it is short and safe; a test makes it otherwise.</summary>
public sealed class ServiceLine
{
    /// <summary>Real seconds that each call takes.</summary>
    public double Delay { get; set; }

    /// <summary>Gets a call as "LocalData.Save" and gives the failure that it shall end in, or none.</summary>
    public Func<string, Exception?>? FailureOf { get; set; }

    internal async Task Cross(string call)
    {
        if (Delay > 0)
            await Wait.RealSeconds(Delay);
        if (FailureOf?.Invoke(call) is { } failure)
            throw failure;
    }
}
