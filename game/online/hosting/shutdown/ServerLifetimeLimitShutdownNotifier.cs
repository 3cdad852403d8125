namespace Vortane.Core.Systems.Server.Shutdown;

/// <summary>The server has been there for longer than any battle takes.</summary>
public sealed class ServerLifetimeLimitShutdownNotifier(World world) : IServerShutdownNotifier
{
    private readonly double _ctorTimestamp = world.Clock.RealNow;

    public TimeSpan LifetimeLimit { get; } = TimeSpan.FromMinutes(35);

    public bool IsShutdownRequired => world.Clock.RealNow - _ctorTimestamp > LifetimeLimit.TotalSeconds;
}
