namespace Vortane.Meta.Features.Campaign;

/// <summary>What the waves of all missions give.</summary>
public sealed class CampaignRewardsConfig : Asset
{
    [field: Authored] public CampaignMissionRewardsConfig[] Missions { get; init; } = [];
}
