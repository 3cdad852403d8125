namespace Vortane.Core;

/// <summary>
/// The battle is over, and its players have seen the result and left. The server waits for those who were away at the
/// end, but not for newcomers: they only see an old result, and the port is needed for the next battle.
/// </summary>
public sealed class ServerBattleOverShutdownNotifier(World world) : IServerShutdownNotifier
{
    /// <summary>Seconds in which players who were away can come back for the result.</summary>
    private const double LongestAbsence = 45;

    /// <summary>The keys of their clients.</summary>
    private readonly HashSet<ulong> _absent = [];
    private SignOfLife? _signAfterEnd;
    private double _waitsUntil;

    public bool IsShutdownRequired =>
        _signAfterEnd is not null && world.Network.Server.Peers.Count == 0 && (_absent.Count == 0 || world.Clock.RealNow >= _waitsUntil);

    /// <summary>The battle has ended.</summary>
    /// <param name="absent">The keys of the clients that have left it.</param>
    public void NoteEnd(IEnumerable<ulong> absent)
    {
        _signAfterEnd = new SignOfLife(world);
        _absent.UnionWith(absent);
        _waitsUntil = world.Clock.RealNow + LongestAbsence;
    }

    public void NoteJoined(Peer peer) => _absent.Remove(peer.Key);

    public void NoteLeft(Peer peer)
    {
        if (_signAfterEnd is not { } sign || sign.IsGivenBy(peer))
            return;
        // The line was dead when the battle ended, but the server has only noticed it now.
        _absent.Add(peer.Key);
        _waitsUntil = world.Clock.RealNow + LongestAbsence;
    }
}
