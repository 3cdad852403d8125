namespace Vortane.Core.Network.Shared.KillStreak;

/// <summary>When a streak drops something.</summary>
public sealed class KillStreakConfig : Asset
{
    [Authored] private float _streakCooldown;

    /// <summary>The number of kills for each bonus; with 0 there is none.</summary>
    [field: Authored] public int KillsForBonus { get; init; }

    /// <summary>A pause of this length ends the streak.</summary>
    public TimeSpan StreakCooldown => _streakCooldown.ToTimeSpan();

    [field: Authored] public IReadOnlyList<StreakBonusConfig> BonusConfigs { get; init; } = [];
}
