namespace Vortane.Core.Features.Mode.Shared;

/// <summary>What all missions of one mode share.</summary>
public abstract class BattleModeGlobalConfig : Asset
{
    [field: Authored] public PlayersMatchmakingDuration MatchmakingDuration { get; init; } = new();

    /// <summary>Seconds.</summary>
    [field: Authored] public float MatchLeaveBanDuration { get; init; } = 180;

    /// <summary>So many robots live at once, no more.</summary>
    [field: Authored] public int SpawnedEnemiesLimit { get; init; } = 40;
}
