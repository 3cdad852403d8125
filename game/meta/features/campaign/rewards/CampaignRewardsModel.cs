/*
 * Holds the rewards of the campaign's missions, with a lookup by mission index.
 * CampaignRewardsService fills it and sets IsDirty when a collected flag changes.
 */
namespace Vortane.Meta.Features.Campaign;

/// <inheritdoc/>
public sealed class CampaignRewardsModel : ICampaignRewardsModel, IChangeable
{
    private Dictionary<int, CampaignMissionRewardsModel> _missionsByIndex = [];

    public bool IsDirty { get; set; }

    public IReadOnlyList<CampaignMissionRewardsModel> Missions
    {
        get;
        set
        {
            // List and lookup are replaced together so that they agree. Two missions with the same
            // index make ToDictionary throw.
            field = value;
            _missionsByIndex = value.ToDictionary(mission => mission.MissionIndex);
        }
    } = [];

    IReadOnlyList<ICampaignMissionRewardsModel> ICampaignRewardsModel.Missions => Missions;

    public bool TryGetMissionRewards(int missionIndex, [NotNullWhen(true)] out ICampaignMissionRewardsModel? missionRewards) =>
        (missionRewards = FindMission(missionIndex)) is not null;

    public CampaignMissionRewardsModel? FindMission(int missionIndex) => _missionsByIndex.GetValueOrDefault(missionIndex);
}
