namespace Vortane.Meta.Features.Campaign;

/// <inheritdoc cref="ICampaignProgressModel"/>
public interface ICampaignMissionProgressModel
{
    /// <summary>Its place in the campaign, from 0 on.</summary>
    int Index { get; }

    MissionConfig Config { get; }
    int WavesPassed { get; }
    int TotalWaves { get; }
    bool IsCompleted { get; }

    /// <summary>Whether the player has reached it.</summary>
    bool IsAvailable { get; }
}
