namespace Engine;

/// <summary>How a <see cref="NetManager"/> reaches others: KCP over UDP.</summary>
public sealed class NetTransport
{
    [Authored] private int _port = 7777;
    [Authored] private int _maxClients = 64;

    /// <summary>
    /// The port that a server listens on, and that a client connects to when the address names none. 0
    /// lets the system choose one.
    /// </summary>
    public int Port
    {
        get => _port;
        set => _port = value is >= 0 and <= ushort.MaxValue ? value
            : throw new ArgumentOutOfRangeException(nameof(value), value, "A port is a number from 0 to 65535.");
    }

    /// <summary>The server recognises this client by it; other clients never see it.</summary>
    public ulong Key { get; set; }

    /// <summary>Lets a server listen to this machine alone.</summary>
    public bool ThisMachineOnly { get; set; }

    /// <summary>How many clients of other machines a server takes.</summary>
    public int MaxClients
    {
        get => _maxClients;
        set => _maxClients = value;
    }
}
