namespace Vortane.Core.Network.Shared.KillStreak;

/// <summary>The streak that all players have together.</summary>
public interface IReadOnlyKillStreakState
{
    /// <summary>On the server.</summary>
    event Action? StreakReset;

    /// <summary>For each robot, also for those that fell before this side came.</summary>
    event Action<KillStreakData>? StreakCountChanged;

    int StreakCount { get; }
}
