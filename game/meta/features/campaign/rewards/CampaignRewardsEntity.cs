namespace Vortane.Meta.Features.Campaign;

/// <summary>The stored record of the collected rewards.</summary>
public sealed class CampaignRewardsEntity
{
    public CampaignRewardsMissionData[]? Missions;
}

public sealed class CampaignRewardsMissionData
{
    public int MissionIndex;
    public int[]? CollectedWaveIndices;
}
