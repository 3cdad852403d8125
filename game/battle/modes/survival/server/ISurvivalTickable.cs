namespace Vortane.Core.Features.Mode.Survival.Server;

/// <summary>A part of a wave that spawns its robots one by one.</summary>
public interface ISurvivalTickable
{
    /// <summary>All of its robots have come and are beaten.</summary>
    bool IsCompleted { get; }

    /// <summary>Spawns one robot at most.</summary>
    void Tick();
}
