namespace Vortane.Core.Systems.Server.Shutdown;

/// <summary>Nobody has been connected for a while.</summary>
public sealed class ServerHasPlayersShutdownNotifier(World world) : IServerShutdownNotifier
{
    // On the running clock: somebody may set the computer's date.
    private double? _hasNoPlayersTimestamp;

    public TimeSpan PlayersWaitingTime { get; } = TimeSpan.FromSeconds(45);

    public bool IsShutdownRequired
    {
        get
        {
            if (world.Network.Server.Peers.Count > 0)
            {
                _hasNoPlayersTimestamp = null;
                return false;
            }

            _hasNoPlayersTimestamp ??= world.Clock.RealNow;
            return world.Clock.RealNow - _hasNoPlayersTimestamp > PlayersWaitingTime.TotalSeconds;
        }
    }
}
