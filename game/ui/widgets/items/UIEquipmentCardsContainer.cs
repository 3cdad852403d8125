namespace Vortane.Core.UI.Screens.HeroesMenu.Item;

public sealed class UIEquipmentCardsContainer : UIInventoryItemCardsContainer<UIEquipmentItemCard, EquipmentItemCardData>;
