namespace Vortane.Core.UI.Screens.HeroesMenu.Item;

public sealed class UIEquipmentItemCardPool(ITemplateInstanceProvider<UIEquipmentItemCard> instanceProvider, IPoolConfig config) : ScenePool<UIEquipmentItemCard>(instanceProvider, config);
