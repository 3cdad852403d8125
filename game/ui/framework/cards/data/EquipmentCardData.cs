/*
 * Settable data for an equipment card; an unset Class hides the class badge.
 */
namespace Vortane.Core.UI.Cards;

public class EquipmentCardData : InventoryItemCardData, IEquipmentItemCardData
{
    public EquipmentType Type { get; set; }
    public HeroClass? Class { get; set; }
}
