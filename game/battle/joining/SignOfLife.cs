namespace Vortane.Core;

/// <summary>
/// Tells the connections that are alive from those whose program has died or whose leaving got lost. Every client lets
/// hear from him once a second; but a poor line may be interrupted for three.
/// </summary>
internal readonly struct SignOfLife(World world)
{
    private const double LongestSilence = 5;

    /// <summary>What was on its way when the question came up says nothing.</summary>
    private const double OnItsWay = 0.5;

    private readonly double _askedAt = world.Clock.RealNow;

    /// <summary>Whether he has let hear from him since.</summary>
    public bool IsGivenBy(Peer peer) => peer.Silence < world.Clock.RealNow - _askedAt - OnItsWay;

    public static bool IsLostOf(Peer peer) => peer.Silence >= LongestSilence;
}
