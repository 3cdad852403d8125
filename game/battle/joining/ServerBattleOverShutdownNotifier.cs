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
    private bool _hasToldWait;

    public bool IsShutdownRequired
    {
        get
        {
            if (_signAfterEnd is null || world.Network.Server.Peers.Count > 0)
                return false;
            var rest = _waitsUntil - world.Clock.RealNow;
            if (_absent.Count == 0 || rest <= 0)
                return true;
            // Whoever has started the server waits for its end, to start the next battle.
            if (!_hasToldWait)
                world.Log.Info($"The battle is over. The server waits {rest:0} s for a player who was away at its end, then it exits.");
            _hasToldWait = true;
            return false;
        }
    }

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
