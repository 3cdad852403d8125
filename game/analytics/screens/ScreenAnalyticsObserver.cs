/*
 * Maps each shown screen to a funnel step by its type and sends the step with the playtime so far.
 * Screens outside the funnel are passed over.
 */
namespace Vortane.Core.Systems.Client.Analytics;

/// <summary>Reports how far players get from the first screen to the shop.</summary>
public sealed class ScreenAnalyticsObserver(IAnalyticsMediator analyticsMediator, CampaignService campaignService, PlaytimeService playtimeService)
    : BaseAnalyticsObserver<IUIService>(analyticsMediator, campaignService)
{
    private readonly PlaytimeService _playtimeService = playtimeService;

    protected override void Subscribe(IUIService observable) => Subscriptions.Add<Action<IUIScreen>>(Report, on => observable.ScreenShown += on, off => observable.ScreenShown -= off);

    /// <summary>
    /// A screen is reported each time it is shown, so going from the main menu to the shop and back
    /// sends "main_menu" twice.
    /// </summary>
    private void Report(IUIScreen screen)
    {
        var step = screen switch
        {
            UILoadingScreen => "splashscreen",
            UIMainScreen => "main_menu",
            UIShopScreen => "shop",
            _ => null,
        };
        if (step is not null)
            _analyticsMediator.SendCustomEvent(new GameFunnelEventData(step, "show", _playtimeService.GetPlayTime()));
    }
}
