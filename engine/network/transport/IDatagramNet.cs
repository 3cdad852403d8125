namespace Engine;

/// <summary>Where ports are opened: the machine's own UDP, or a net that exists in memory only.</summary>
public interface IDatagramNet
{
    /// <summary>Opens a port, or any free one for 0.</summary>
    /// <param name="thisMachineOnly">Other machines can't reach the port.</param>
    /// <exception cref="IOException">The port is taken.</exception>
    IDatagrams Open(int port, bool thisMachineOnly = false);

    /// <summary>All addresses a host's name stands for. Fails when there is none.</summary>
    Task<NetAddress[]> Find(string host, int port);
}
