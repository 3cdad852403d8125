/*
 * Settable icon and rarity, the common base of equipment and hero data.
 */
namespace Vortane.Core.UI.Cards;

public class InventoryItemCardData : IInventoryItemCardData
{
    public Sprite? Icon { get; set; }
    public EntityRarity Rarity { get; set; }
}
