namespace Vortane.Meta.Features.Campaign;

/// <summary>The missions in the order in which they are played.</summary>
public sealed class CampaignSequenceConfig : Asset
{
    [field: Authored] public MissionConfig[] Missions { get; init; } = [];
}
