namespace Vortane.Core.Battle.Server.Systems.DDA.Services;

/// <summary>The health of all robots. Each event names the robot's config.</summary>
public interface IHealthStateRepository
{
    event Action<IHealthState, string>? Added;

    /// <summary>A boss has come into his next phase.</summary>
    event Action<IHealthState, string>? Changed;

    event Action<IHealthState, string>? Removed;
}
