/*
 * Closes the generic scene pool over token cards and only hands both arguments to it.
 */
namespace Vortane.Core.UI.Screens.HeroesMenu.Item;

public sealed class UIEquipmentTokenCardPool(ITemplateInstanceProvider<UIEquipmentTokenCard> instanceProvider, IPoolConfig config) : ScenePool<UIEquipmentTokenCard>(instanceProvider, config);
