namespace Vortane.Meta.Features.Campaign;

/// <summary>The player's progress in the campaign.</summary>
public interface ICampaignProgressModel
{
    /// <summary>The mission that is played next. After the campaign it stays the last one.</summary>
    ICampaignMissionProgressModel CurrentMission { get; }

    IReadOnlyList<ICampaignMissionProgressModel> Missions { get; }

    bool IsCompleted { get; }
}
