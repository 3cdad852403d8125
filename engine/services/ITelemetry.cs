namespace Engine;

/// <summary>One outside service that gathers what happens in the game.</summary>
public interface ITelemetry
{
    /// <summary>Starts it with its settings, such as keys, and gives its identifier of this device.</summary>
    Task<string> Start(IReadOnlyDictionary<string, string>? settings = null);

    /// <summary>Sets a value that is sent with all later events, such as the player's identifier.</summary>
    void Set(string name, string value);

    void Send(string name, IReadOnlyDictionary<string, object?> parameters);
}
