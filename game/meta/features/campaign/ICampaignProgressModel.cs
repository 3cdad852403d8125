namespace Vortane.Meta.Features.Campaign;

/// <summary>How far the player has come.</summary>
public interface ICampaignProgressModel
{
    /// <summary>The mission that is played next. The last one stays it for ever.</summary>
    ICampaignMissionProgressModel CurrentMission { get; }

    IReadOnlyList<ICampaignMissionProgressModel> Missions { get; }

    bool IsCompleted { get; }
}
