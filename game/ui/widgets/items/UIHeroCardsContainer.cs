/*
 * Binds the generic card container to hero cards, keyed by their data's id.
 */
namespace Vortane.Core.UI.Screens.HeroesMenu.Item;

public sealed class UIHeroCardsContainer : UIInventoryItemCardsContainer<UIHeroItemCard, HeroItemCardData>;
