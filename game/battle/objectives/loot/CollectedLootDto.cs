namespace Vortane.Core;

/// <summary>Tells a player who comes back what the hero has collected in this battle so far, in order.</summary>
/// <param name="GrantedCount">
/// The player owns this many of the items already, from the first on. The hero has collected the others alone.
/// </param>
public readonly record struct CollectedLootDto(LootItemData[] Items, int GrantedCount) : INetMessage;
