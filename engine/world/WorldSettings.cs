namespace Engine;

/// <summary>What a world runs on. Whatever is left out is of the plain kind that serves tests.</summary>
public sealed record WorldSettings
{
    public Log? Log { get; init; }
    public Content? Content { get; init; }
    public SavedValues? Saved { get; init; }
    public IDevice? Device { get; init; }

    /// <summary>The way to the web; without it every call there fails.</summary>
    public Web? Web { get; init; }

    /// <summary>Where ports are opened; without it in the machine's own UDP.</summary>
    public IDatagramNet? Net { get; init; }

    /// <summary>The system's clock; without it the date moves with the world's ticks.</summary>
    public Func<DateTime>? UtcNow { get; init; }

    /// <summary>The date at the start where there is no system clock.</summary>
    public DateTime? StartUtc { get; init; }

    public int? Seed { get; init; }
}
