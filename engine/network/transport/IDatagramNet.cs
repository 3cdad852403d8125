namespace Engine;

/// <summary>Opens ports: with UDP on this machine, or in a simulated network for tests.</summary>
public interface IDatagramNet
{
    /// <summary>Opens a port; with 0, any free one.</summary>
    /// <param name="thisMachineOnly">Whether other machines can't reach the port.</param>
    /// <exception cref="IOException">The port is taken.</exception>
    IDatagrams Open(int port, bool thisMachineOnly = false);

    /// <summary>Finds all addresses of a host name. Throws an exception if there are none.</summary>
    Task<NetAddress[]> Find(string host, int port);
}
