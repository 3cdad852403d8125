namespace Vortane.Core.Systems.Server.Shutdown;

/// <summary>No player has been connected for a while.</summary>
public sealed class ServerHasPlayersShutdownNotifier(World world) : IServerShutdownNotifier
{
    // On the world's clock, because the computer's date may be changed.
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
