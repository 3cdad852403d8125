/*
 * Grants a reward for a watched video and starts the cooldown until the next one. Initialize has
 * to run first, because both availability and reward come from the config in the model.
 */
namespace Vortane.Meta.Features.AdBonus;

/// <summary>Pays for an advertisement that the player watches in the menu.</summary>
public sealed class AdBonusService(AdBonusModel model, IAdsService adsService, ITimeService timeService, RewardCollectorService rewardCollectorService)
{
    private const string Placement = "AdBonus";

    public void Initialize(AdBonusConfig config, AdBonusEntity? entity) => model.Init(config, entity);

    public IAdBonusModel GetBonusData() => model;

    public bool IsAvailable() => timeService.UtcNow >= model.AvailabilityTime;

    public async Task<PurchaseResult> ShowAdAsync()
    {
        // The cooldown is an exception here, not an error result, so callers have to ask
        // IsAvailable first.
        if (!IsAvailable())
            throw new InvalidOperationException("Ad bonus is on cooldown");
        var result = await adsService.ShowRewardedVideoAsync(Placement);
        // The timestamp stays as it was, so a failed video costs the player no cooldown.
        if (!result.Success)
            return PurchaseResult.FromError(PurchaseError.Advertising);
        var granted = rewardCollectorService.Collect(model.Reward.Entity, model.Reward.Quantity);
        // Marks the model as dirty and restarts the cooldown: with four hours, a reward at 10:00
        // makes the next one available at 14:00. No await separates this from the grant.
        model.DisplayTimestamp = timeService.UtcNow;
        return PurchaseResult.FromSuccess(granted);
    }
}
