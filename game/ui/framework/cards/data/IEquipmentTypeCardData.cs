/*
 * Read by EquipmentTypeCardBuilder, which hides its badge if either value is null.
 */
namespace Vortane.Core.UI.Cards;

public interface IEquipmentTypeCardData : ICardData
{
    EntityRarity? Rarity { get; }
    EquipmentType? Type { get; }
}
