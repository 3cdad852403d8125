namespace Vortane.Core;

/// <summary>Knows which player uses which connection, and prevents a player from using two.</summary>
internal sealed class PlayerConnections(World world)
{
    /// <summary>Seconds in which a client has to name its player: as long as a client waits for its server.</summary>
    private const double LongestSecondsWithoutPlayer = 20;

    private readonly Dictionary<Peer, PlayerDto> _playing = [];
    private readonly HashSet<Peer> _arriving = [];

    public bool Knows(Peer peer) => _playing.ContainsKey(peer) || _arriving.Contains(peer);

    /// <summary>Disconnects a new client that does not name its player in time: it would keep its place from others.</summary>
    public async Task WaitForPlayerAsync(Peer peer, CancellationToken token)
    {
        if (await Wait.RealSeconds(LongestSecondsWithoutPlayer, token).OrCancelled() || Knows(peer) || !world.Network.Server.Peers.Contains(peer))
            return;
        world.Log.Warning($"{peer} has not named its player within {LongestSecondsWithoutPlayer} s; it is disconnected.");
        peer.Disconnect();
    }

    /// <summary>
    /// Admits a player. When a program has crashed and its player comes back, the old connection may still be there; it
    /// is replaced if it stays silent. A client that sends the player's identifier without the key counts as another
    /// player.
    /// </summary>
    /// <returns>False when the player is already playing, or has left while waiting.</returns>
    public async Task<bool> TakeInAsync(Peer peer, PlayerDto player, CancellationToken token)
    {
        _arriving.Add(peer);
        while (PeerOf(player.Id, peer.Key) is { } before)
        {
            var sign = new SignOfLife(world);
            while (_playing.ContainsKey(before))
            {
                if (await Wait.NextFrame(token).OrCancelled() || !_arriving.Contains(peer))
                    return false;
                if (SignOfLife.IsOverdueFrom(before))
                    before.Disconnect();
                else if (sign.IsGivenBy(before))
                {
                    _arriving.Remove(peer);
                    return false;
                }
            }
        }

        _arriving.Remove(peer);
        _playing.Add(peer, player);
        return true;
    }

    /// <returns>The player of the connection; null if it had none.</returns>
    public string? Leave(Peer peer)
    {
        _arriving.Remove(peer);
        if (!_playing.Remove(peer, out var player))
            return null;
        world.Log.Info($"Player {player.Id}, {player.Name}, has left.");
        return player.Id;
    }

    private Peer? PeerOf(string playerId, ulong key)
    {
        foreach (var (peer, player) in _playing)
        {
            if (player.Id == playerId && peer.Key == key)
                return peer;
        }

        return null;
    }
}
