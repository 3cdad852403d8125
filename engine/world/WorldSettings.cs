namespace Engine;

/// <summary>The surroundings of a world. The defaults are those for tests.</summary>
public sealed record WorldSettings
{
    public Log? Log { get; init; }
    public Content? Content { get; init; }
    public SavedValues? Saved { get; init; }
    public IDevice? Device { get; init; }

    /// <summary>Sends web requests. Without it, every request fails.</summary>
    public Web? Web { get; init; }

    /// <summary>Opens network ports. By default these are UDP ports of this machine.</summary>
    public IDatagramNet? Net { get; init; }

    /// <summary>The system's clock. Without it, the date advances with the ticks of the world.</summary>
    public Func<DateTime>? UtcNow { get; init; }

    /// <summary>The date at the start, if there is no system clock.</summary>
    public DateTime? StartUtc { get; init; }

    public int? Seed { get; init; }
}
