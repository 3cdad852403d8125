namespace Vortane.Meta.Features.Campaign;

/// <summary>
/// The player's stored position in the campaign. All missions before it are completed, all later ones are locked.
/// </summary>
public struct CampaignProgressEntity
{
    public int MissionIndex;
    public int WavesPassed;
}
