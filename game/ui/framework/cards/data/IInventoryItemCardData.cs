/*
 * Read by UIInventoryItemCard, which picks the background by the rarity.
 */
namespace Vortane.Core.UI.Cards;

public interface IInventoryItemCardData : ICardData
{
    Sprite? Icon { get; }
    EntityRarity Rarity { get; }
}
