/*
 * Read by RarityCardBuilder, which keeps the old background for a null rarity.
 */
namespace Vortane.Core.UI.Cards;

public interface IRarityCardData : ICardData
{
    EntityRarity? Rarity { get; }
}
