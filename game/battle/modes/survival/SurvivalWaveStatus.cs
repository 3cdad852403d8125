namespace Vortane.Core.Features.Mode.Survival.Shared;

/// <summary>How far the current wave has come.</summary>
public enum SurvivalWaveStatus
{
    None = 0,
    Preparation = 1,
    Spawning = 2,
    Destroyed = 3,
}
