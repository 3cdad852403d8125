namespace Vortane.Core.Network.Shared.KillStreak;

/// <summary>The streak that all players have together.</summary>
public interface IReadOnlyKillStreakState
{
    /// <summary>On the server.</summary>
    event Action? StreakReset;

    /// <summary>Raised for each robot, also for those that died before this side joined.</summary>
    event Action<KillStreakData>? StreakCountChanged;

    int StreakCount { get; }
}
