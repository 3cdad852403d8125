namespace Vortane.Meta.Features.Campaign;

/// <summary>How far the player has come.</summary>
public interface ICampaignProgressModel
{
    /// <summary>The mission that is played next. The last one stays it for ever.</summary>
    ICampaignMissionProgressModel CurrentMission { get; }

    IReadOnlyList<ICampaignMissionProgressModel> Missions { get; }

    bool IsCompleted { get; }
}

/// <inheritdoc cref="ICampaignProgressModel"/>
public interface ICampaignMissionProgressModel
{
    /// <summary>Its place in the campaign, from 0 on.</summary>
    int Index { get; }

    MissionConfig Config { get; }
    int WavesPassed { get; }
    int TotalWaves { get; }
    bool IsCompleted { get; }

    /// <summary>The player has reached it.</summary>
    bool IsAvailable { get; }
}
