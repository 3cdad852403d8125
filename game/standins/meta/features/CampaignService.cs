/*
 * Wraps the first mission in a campaign model built once at construction; an empty collection
 * fails right there, and the current mission does not change afterwards.
 */
namespace Vortane.Core;

public interface ICampaignMissionProgressModel
{
    IMissionConfig Config { get; }
}

public sealed record CampaignModel(ICampaignMissionProgressModel CurrentMission);

/// <summary>The campaign stands at its first mission.</summary>
public sealed class CampaignService(IConfigCollection<IMissionConfig> missions)
{
    public CampaignModel Model { get; } = new(new Mission(missions.First()));

    private sealed record Mission(IMissionConfig Config) : ICampaignMissionProgressModel;
}
