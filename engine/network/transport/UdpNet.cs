/*
 * Opens a new UDP socket for each call and resolves host names through the system's DNS, keeping
 * no state of its own.
 */
using System.Net;
using System.Net.Sockets;
using Engine.Network;

namespace Engine;

/// <summary>UDP of this machine, IPv4 and IPv6 through one port.</summary>
public sealed class UdpNet : IDatagramNet
{
    public IDatagrams Open(int port, bool thisMachineOnly = false) => new UdpDatagrams(port, thisMachineOnly);

    public async Task<NetAddress[]> Find(string host, int port)
    {
        var addresses = await Dns.GetHostAddressesAsync(host).ConfigureAwait(false);
        // An empty answer fails like an unknown name, so callers get at least one address. A port
        // above 65535, such as 70000, throws OverflowException in `NetAddress.From`.
        return addresses.Length > 0
            ? Array.ConvertAll(addresses, address => NetAddress.From(address, port))
            : throw new SocketException((int)SocketError.HostNotFound);
    }
}
