/*
 * Binds the generic toggle group to ShopPageId for the shop's tabs.
 */
namespace Vortane.Core.UI.Screens.Shop;

public sealed class UIShopToggleGroup : ToggleGroup<ShopPageId>;
