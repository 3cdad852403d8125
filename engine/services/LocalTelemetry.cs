namespace Engine;

/// <summary>Writes events as lines of JSON, for developers who want to see what the game tells.</summary>
/// <param name="service">Which of the services it stands for.</param>
public sealed class LocalTelemetry(string service, Clock clock, Action<string>? write) : ITelemetry
{
    private readonly Dictionary<string, string> _always = [];

    public Task<string> Start(IReadOnlyDictionary<string, string>? settings = null) => Task.FromResult("local");

    public void Set(string name, string value) => _always[name] = value;

    public void Send(string name, IReadOnlyDictionary<string, object?> parameters)
    {
        try
        {
            write?.Invoke(Json.Write(new { time = clock.UtcNow, service, name, parameters, always = _always }));
        }
        catch (IOException)
        {
            // On a full disk the line is lost, but the game goes on.
        }
    }
}
