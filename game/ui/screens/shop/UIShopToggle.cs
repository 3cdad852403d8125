namespace Vortane.Core.UI.Screens.Shop;

/// <summary>The tab of a page.</summary>
public sealed class UIShopToggle : Toggle<ShopPageId>;
