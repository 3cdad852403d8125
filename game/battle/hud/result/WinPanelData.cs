namespace Vortane.Core.UI.Battle;

/// <summary>How a battle has ended.</summary>
/// <param name="WavesCount">The number of waves that were passed.</param>
/// <param name="LootItems">What the player at this machine has collected, piece by piece.</param>
/// <param name="CanDoubleLoot">False for players who join after the end: they could come back and double it again.</param>
public readonly record struct WinPanelData(
    IEnumerable<WinPlayerCardData> PlayerCards, TimeSpan MatchDuration, int WavesCount, bool CompletedSuccessfully, IReadOnlyList<LootItemData> LootItems,
    bool CanDoubleLoot = true);
