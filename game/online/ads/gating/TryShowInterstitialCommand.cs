/*
 * Registers a console command that asks the ads service for an interstitial directly, with no
 * availability check here, starts the request without awaiting it and passes "cheat_panel" along.
 */
namespace Vortane.Infrastructure.Services.Ads.SubServices.Debug;

/// <summary>Shows an interstitial at once, whatever the rules say.</summary>
public sealed class TryShowInterstitialCommand : ConsoleCommand
{
    private IAdsService _adsService = null!;

    public override string Path => "Infrastructure/Ads/Try Show Interstitial";

    [Inject]
    public void Constructor(IAdsService adsService) => _adsService = adsService;

    public override void Execute() => _adsService.ShowInterstitialVideoAsync("cheat_panel").Forget();
}
