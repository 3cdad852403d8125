namespace Vortane.Core;

/// <summary>
/// Distinguishes live connections from those whose program has crashed or whose goodbye was lost. Every client sends
/// something once a second, but a poor line may be interrupted for three.
/// </summary>
internal readonly struct SignOfLife(World world)
{
    private const double LongestSilence = 5;

    /// <summary>
    /// Seconds from the start of this check in which messages prove nothing: they may have been sent before it.
    /// </summary>
    private const double OnItsWay = 0.5;

    private readonly double _startedAt = world.Clock.RealNow;

    /// <summary>Whether the client has sent anything since the start.</summary>
    public bool IsGivenBy(Peer peer) => peer.Silence < world.Clock.RealNow - _startedAt - OnItsWay;

    public static bool IsOverdueFrom(Peer peer) => peer.Silence >= LongestSilence;
}
