namespace Vortane.Core.Features.Mode.Shared;

/// <summary>The settings that all missions of one mode share.</summary>
public abstract class BattleModeGlobalConfig : Asset
{
    [field: Authored] public PlayersMatchmakingDuration MatchmakingDuration { get; init; } = new();

    /// <summary>Seconds.</summary>
    [field: Authored] public float MatchLeaveBanDuration { get; init; } = 180;

    /// <summary>The largest number of robots that live at the same time.</summary>
    [field: Authored] public int SpawnedEnemiesLimit { get; init; } = 40;
}
