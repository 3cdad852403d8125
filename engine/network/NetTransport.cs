namespace Engine;

/// <summary>The connection settings of a <see cref="NetManager"/>, which uses KCP over UDP.</summary>
public sealed class NetTransport
{
    [Authored] private int _port = 7777;
    [Authored] private int _maxClients = 64;

    /// <summary>
    /// The port on which a server listens, and to which a client connects if the address has none. With 0, the system
    /// chooses one.
    /// </summary>
    public int Port
    {
        get => _port;
        set => _port = value is >= 0 and <= ushort.MaxValue ? value
            : throw new ArgumentOutOfRangeException(nameof(value), value, "A port is a number from 0 to 65535.");
    }

    /// <summary>Identifies this client when it comes back. Other clients never see it.</summary>
    public ulong Key { get; set; }

    /// <summary>Whether a server only accepts connections from this machine.</summary>
    public bool ThisMachineOnly { get; set; }

    /// <summary>The maximum number of clients on other machines.</summary>
    public int MaxClients
    {
        get => _maxClients;
        set => _maxClients = value;
    }
}
