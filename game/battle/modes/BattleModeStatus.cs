namespace Vortane.Core.Features.Mode.Shared;

/// <summary>How far a battle has come.</summary>
public enum BattleModeStatus
{
    None = 0,
    Matchmaking = 1,
    Running = 2,
    Completed = 3,
    Cancelled = 4,
}
