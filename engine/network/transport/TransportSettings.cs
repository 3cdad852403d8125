namespace Engine;

/// <summary>The settings for both ends of a connection.</summary>
public sealed record TransportSettings
{
    /// <summary>A hash of everything that must be the same on both sides. A client with another one is refused.</summary>
    public ulong Protocol { get; init; }

    /// <summary>Identifies a client when it comes back. It is sent when a connection is opened.</summary>
    public ulong Key { get; init; }

    /// <summary>Whether other machines can't reach the server.</summary>
    public bool ThisMachineOnly { get; init; }

    /// <summary>The maximum number of clients.</summary>
    public int MaxClients { get; init; } = 64;

    /// <summary>The maximum number of unsent bytes. With more, the connection ends.</summary>
    public int MaxUnsent { get; init; } = 4 << 20;
}
