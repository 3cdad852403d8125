namespace Vortane.Core;

/// <summary>
/// Distinguishes live connections from those whose program has crashed or whose goodbye was lost. Every client sends
/// something once a second, but a poor line may be interrupted for three.
/// </summary>
internal readonly struct SignOfLife(World world)
{
    private const double LongestSilence = 5;

    /// <summary>
    /// Seconds after the question in which messages prove nothing: they may have been on their way before it.
    /// </summary>
    private const double OnItsWay = 0.5;

    private readonly double _askedAt = world.Clock.RealNow;

    /// <summary>Whether the client has sent anything since.</summary>
    public bool IsGivenBy(Peer peer) => peer.Silence < world.Clock.RealNow - _askedAt - OnItsWay;

    public static bool IsOverdueFrom(Peer peer) => peer.Silence >= LongestSilence;
}
