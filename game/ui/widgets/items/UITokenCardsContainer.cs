/*
 * Binds the generic card container to token cards, keyed by their data's id.
 */
namespace Vortane.Core.UI.Screens.HeroesMenu.Item;

public sealed class UITokenCardsContainer : UIInventoryItemCardsContainer<UIEquipmentTokenCard, EquipmentTokenCardData>;
