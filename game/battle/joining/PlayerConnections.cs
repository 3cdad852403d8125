namespace Vortane.Core;

/// <summary>Knows which player plays over which connection, and lets nobody play over two.</summary>
internal sealed class PlayerConnections(World world)
{
    private readonly Dictionary<Peer, string> _playing = [];
    private readonly HashSet<Peer> _arriving = [];

    public bool Knows(Peer peer) => _playing.ContainsKey(peer) || _arriving.Contains(peer);

    /// <summary>
    /// Takes a player in. Who comes back after his program has died finds his own old connection, which makes room when it
    /// stays silent. Whoever only names him, without his key, is somebody else.
    /// </summary>
    /// <returns>False when the player is playing, or has left while he waited.</returns>
    public async Task<bool> TakeInAsync(Peer peer, string playerId, CancellationToken token)
    {
        _arriving.Add(peer);
        while (PeerOf(playerId, peer.Key) is { } before)
        {
            var sign = new SignOfLife(world);
            while (_playing.ContainsKey(before))
            {
                if (await Wait.NextFrame(token).OrCancelled() || !_arriving.Contains(peer))
                    return false;
                if (SignOfLife.IsLostOf(before))
                    before.Disconnect();
                else if (sign.IsGivenBy(before))
                {
                    _arriving.Remove(peer);
                    return false;
                }
            }
        }

        _arriving.Remove(peer);
        _playing.Add(peer, playerId);
        return true;
    }

    /// <summary>True when it had a player.</summary>
    public bool Leave(Peer peer)
    {
        _arriving.Remove(peer);
        return _playing.Remove(peer);
    }

    private Peer? PeerOf(string playerId, ulong key)
    {
        foreach (var (peer, id) in _playing)
        {
            if (id == playerId && peer.Key == key)
                return peer;
        }

        return null;
    }
}
