namespace Engine;

/// <summary>What both ends of a connection are set up with.</summary>
public sealed record TransportSettings
{
    /// <summary>Stands for everything that both sides must agree on. Another hash is refused.</summary>
    public ulong Protocol { get; init; }

    /// <summary>A server recognises a client by it. It leaves with the datagram that opens a connection.</summary>
    public ulong Key { get; init; }

    /// <summary>A server that no other machine reaches.</summary>
    public bool ThisMachineOnly { get; init; }

    /// <summary>How many clients a server takes.</summary>
    public int MaxClients { get; init; } = 64;

    /// <summary>So many bytes may wait for their first sending; beyond, the connection ends.</summary>
    public int MaxUnsent { get; init; } = 4 << 20;
}
