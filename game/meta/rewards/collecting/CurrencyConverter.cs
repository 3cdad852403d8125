namespace Vortane.Meta.Features.Rewarding.Service.Converters;

/// <summary>Converts packs: they contain more the further the player is in the campaign.</summary>
public sealed class CurrencyConverter(CampaignService campaignService) : IRewardConverter
{
    public EntityKind Kind => EntityKind.Currency;

    public EntityQuantity<IRewardable> Convert(IRewardable rewardable, int count)
    {
        if (rewardable is IRewardableCount { UseCountMultiplier: true } pack)
            count = (int)MathF.Round(pack.CountMultiplier * (campaignService.GetProgress().CurrentMission.Index + 1));
        return new(rewardable, count);
    }
}
