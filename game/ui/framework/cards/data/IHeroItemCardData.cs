/*
 * Gives UIHeroCard the class; the rarity comes from IInventoryItemCardData.
 */
namespace Vortane.Core.UI.Cards;

public interface IHeroItemCardData : ICardData
{
    HeroClass Class { get; }
}
