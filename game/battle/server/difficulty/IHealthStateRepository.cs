namespace Vortane.Core.Battle.Server.Systems.DDA.Services;

/// <summary>The health of all robots. Each event has the identifier of the robot's config.</summary>
public interface IHealthStateRepository
{
    event Action<IHealthState, string>? Added;

    /// <summary>A boss has entered its next phase.</summary>
    event Action<IHealthState, string>? Changed;

    event Action<IHealthState, string>? Removed;
}
