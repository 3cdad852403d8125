namespace Vortane.Meta.Features.Campaign;

/// <summary>What the waves of the campaign give, and what of it has been collected.</summary>
public interface ICampaignRewardsModel
{
    /// <summary>Only those that give anything.</summary>
    IReadOnlyList<ICampaignMissionRewardsModel> Missions { get; }

    bool TryGetMissionRewards(int missionIndex, [NotNullWhen(true)] out ICampaignMissionRewardsModel? missionRewards);
}
