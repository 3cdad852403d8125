namespace Vortane.Core.UI.Screens.Shop;

/// <summary>Leads into the shop, to the page that sells what was pressed.</summary>
public sealed class UIOpenShopByClick : SceneComponent, IClick
{
    [Authored] private ShopPageId _shopTabId;

    private IUIService _uiService = null!;

    [Inject]
    public void Constructor(IUIService uiService) => _uiService = uiService;

    void IClick.Click(PointerEvent? pointer) => _uiService.RedirectToShop(_shopTabId);
}
