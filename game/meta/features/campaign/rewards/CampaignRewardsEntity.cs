namespace Vortane.Meta.Features.Campaign;

/// <summary>What has been collected, as it is kept.</summary>
public sealed class CampaignRewardsEntity
{
    public CampaignRewardsMissionData[] Missions = [];
}

public sealed class CampaignRewardsMissionData
{
    public int MissionIndex;
    public int[] CollectedWaveIndices = [];
}
