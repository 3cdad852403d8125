/*
 * Returns the stored answer if there is one; otherwise it shows the policy screen with both
 * addresses and waits for the player. Only an acceptance is stored, so a player who refuses is
 * asked again at the next call.
 */
namespace Vortane.Meta.Features.Policy;

/// <inheritdoc/>
public sealed class PolicyService(IUIService uiService, ILocalDataProvider localData, PolicyConfig config) : IPolicyService
{
    private const string PrefsDataKeyName = "PolicyData";

    /// <summary>
    /// Messages appear under the screen's category, not under that of this service.
    /// </summary>
    private readonly ILogger _logger = LoggerFactory.CreateLogger<UIPolicyScreen>();

    public string TermsOfUseUrl => config.TermsOfUseUrl;

    public string PrivacyPolicyUrl => config.PrivacyPolicyUrl;

    public async Task<PolicyData> CheckPolicy()
    {
        // A damaged record is logged by the store and read as none: then the player is asked again.
        if (localData.Get<PolicyData>(PrefsDataKeyName) is { } stored)
        {
            _logger.LogInfo($"Has information: {stored}");
            return stored;
        }

        var screen = await uiService.ShowAsync<UIPolicyScreen>();
        var answer = await screen.Show(TermsOfUseUrl, PrivacyPolicyUrl);
        var data = new PolicyData(answer.IsAccepted);
        if (data.IsAgree)
        {
            // Only this branch writes the record. A refusal reaches the caller just through the
            // returned IsAgree.
            _logger.LogInfo("Player accepted Privacy policy and Terms!");
            localData.Set(PrefsDataKeyName, data);
        }
        else
        {
            _logger.LogInfo("Player rejected Privacy policy and Terms!");
        }

        return data;
    }
}
