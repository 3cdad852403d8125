/*
 * Settable data for a hero card, where the class cannot be null.
 */
namespace Vortane.Core.UI.Cards;

public class HeroCardData : InventoryItemCardData, IHeroItemCardData
{
    public HeroClass Class { get; set; }
}
