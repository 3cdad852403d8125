namespace Vortane.Core.Features.Mode.Survival.Server;

/// <summary>A part of a wave that brings its robots bit by bit.</summary>
public interface ISurvivalTickable
{
    /// <summary>All of its robots have come and are beaten.</summary>
    bool IsCompleted { get; }

    /// <summary>At most one robot comes.</summary>
    void Tick();
}
