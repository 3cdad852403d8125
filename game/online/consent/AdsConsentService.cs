namespace Vortane.Infrastructure.Services.Consent.Ads;

/// <summary>
/// Finds out whether advertisements may be requested, and asks the player where that is required. The start waits for
/// the player's answer, but not for a form that doesn't load.
/// </summary>
public sealed class AdsConsentService(IAdConsent consent, World world, ILogger<AdsConsentService> logger) : IConsentService
{
    private const double LongestWait = 20;

    private bool _isDismissed;

    /// <summary>Whether the player has been asked in this run.</summary>
    public bool IsShown { get; private set; }

    public bool IsProcessFinished { get; private set; }

    public async Task InitializeAsync()
    {
        IsShown = IsProcessFinished = _isDismissed = false;
        var start = world.Clock.RealNow;
        GatherAsync(start).Forget();
        // A form that can't be shown leaves the consent undecided, which is accepted as an answer.
        await Wait.Until(() => consent.AllowsAds || _isDismissed || (!IsShown && world.Clock.RealNow - start > LongestWait));
        logger.LogInfo(IsShown ? "Consent interaction has completed" : "Consent request timed out");
        IsProcessFinished = true;
    }

    private async Task GatherAsync(double start)
    {
        try
        {
            await consent.Update();
            if (consent.AllowsAds)
            {
                logger.LogInfo("Consent is already obtained");
                return;
            }

            var form = await consent.LoadForm();
            logger.LogInfo("Consent has been loaded");
            if (IsProcessFinished)
            {
                logger.LogInfo($"Consent form loaded after timeout (total time - {world.Clock.RealNow - start:0.##})");
                return;
            }

            IsShown = true;
            await form.Show();
            logger.LogInfo("Consent has been gathered");
        }
        catch (Exception failure)
        {
            logger.LogError(failure.Message);
        }
        finally
        {
            _isDismissed = IsShown;
        }
    }
}
