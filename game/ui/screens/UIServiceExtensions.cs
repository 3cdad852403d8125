/*
 * Opens a screen and then points it at the right content. The public methods start a task and
 * return at once, so the screen may not be open yet when they return. Each task awaits the screen,
 * because the follow-up call needs its instance.
 */
namespace Vortane.Core.UI;

/// <summary>Leads the player to where missing things can be bought or won.</summary>
public static class UIServiceExtensions
{
    public static void RedirectToShop(this IUIService uiService, ShopPageId shopPageId) => RedirectToShopAsync(uiService, shopPageId).Forget();

    /// <summary>
    /// A currency without its own case leads to the daily offers.
    /// </summary>
    public static void RedirectToShopForCurrency(this IUIService uiService, CurrencyConfig currencyConfig) => uiService.RedirectToShop(currencyConfig.Id switch
    {
        "HARD_CURRENCY" => ShopPageId.Gold,
        "SOFT_CURRENCY" => ShopPageId.Silver,
        "GACHA_CURRENCY" => ShopPageId.DailySets,
        _ => ShopPageId.DailyOffers,
    });

    public static void RedirectToGacha(this IUIService uiService, IGachaModel gachaModel) => RedirectToGachaAsync(uiService, gachaModel).Forget();

    public static void RedirectToCampaignReward(this IUIService uiService, string rewardId) => RedirectToCampaignRewardAsync(uiService, rewardId).Forget();

    private static async Task RedirectToShopAsync(IUIService uiService, ShopPageId shopPageId) => (await uiService.ShowAsync<UIShopScreen>()).SelectGroup(shopPageId);

    private static async Task RedirectToGachaAsync(IUIService uiService, IGachaModel gachaModel) => (await uiService.ShowAsync<UIGachaScreen>()).SetGacha(gachaModel);

    private static async Task RedirectToCampaignRewardAsync(IUIService uiService, string rewardId)
    {
        uiService.HideAll();
        var campaign = (await uiService.ShowAsync<UIMainScreen>()).CampaignProgressModal;
        // Has to be set before Show, which reads it to choose where the list stops and then clears
        // it.
        campaign.FocusedRewardOnShow = rewardId;
        campaign.Show();
    }
}
