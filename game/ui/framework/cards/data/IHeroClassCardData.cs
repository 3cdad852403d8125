/*
 * Read by HeroClassCardBuilder, which hides its badge if either value is null.
 */
namespace Vortane.Core.UI.Cards;

public interface IHeroClassCardData : ICardData
{
    EntityRarity? Rarity { get; }
    HeroClass? Class { get; }
}
