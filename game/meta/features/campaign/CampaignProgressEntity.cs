namespace Vortane.Meta.Features.Campaign;

/// <summary>The player's place in the campaign as it is kept. Everything before it is done, everything behind it closed.</summary>
public struct CampaignProgressEntity
{
    public int MissionIndex;
    public int WavesPassed;
}
