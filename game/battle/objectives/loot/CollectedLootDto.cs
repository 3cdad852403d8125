namespace Vortane.Core;

/// <summary>Tells a player who joins what the hero has collected in this battle so far, in order.</summary>
/// <param name="Id">
/// Different for each hero of each battle. The player's machine remembers by it how many of the items it has granted; the
/// server can't know that, because its last messages may not have arrived.
/// </param>
public readonly record struct CollectedLootDto(long Id, LootItemData[] Items) : INetMessage;
