/*
 * Joins the authored rewards, the campaign progress and the stored record into the model, then
 * hands out rewards from it. Init needs the campaign's missions to be there already, because it
 * takes their indices. GetCollectableWaves and CollectRewards apply the same rule: the mission is
 * available, the wave is passed and not yet collected.
 */
namespace Vortane.Meta.Features.Campaign;

/// <summary>Grants the rewards of passed waves.</summary>
public sealed class CampaignRewardsService(
    CampaignService campaignService, CampaignRewardsModel model, RewardCollectorService rewardCollectorService, CurrencyPlacements currencyPlacements)
{
    public void Init(CampaignRewardsConfig config, CampaignRewardsEntity? entity)
    {
        var missions = campaignService.GetProgress().Missions.ToDictionary(mission => mission.Config.Id);
        // Without a record the set is empty and all waves start uncollected. The pairs hold
        // mission index and wave index, not ids.
        var collected = (from mission in entity?.Missions ?? [] from wave in mission.CollectedWaveIndices ?? [] select (mission.MissionIndex, wave)).ToHashSet();
        // Rewards of missions outside the campaign, or without any entries, are left out, so
        // looking them up later finds nothing.
        model.Missions =
        [
            .. from rewards in config.Missions
               where rewards.Rewards.Length > 0 && missions.ContainsKey(rewards.Mission.Id)
               let index = missions[rewards.Mission.Id].Index
               select new CampaignMissionRewardsModel(index, [.. rewards.Rewards.Select(wave => CreateWave(wave, collected.Contains((index, wave.WaveIndex))))]),
        ];
    }

    public ICampaignRewardsModel GetRewards() => model;

    /// <summary>The missions and waves whose rewards wait for the player.</summary>
    public IEnumerable<(int Mission, int Wave)> GetCollectableWaves() =>
        from rewards in model.Missions
        let mission = campaignService.GetProgress().Missions[rewards.MissionIndex]
        where mission.IsAvailable
        from wave in rewards.WaveRewards
        where !wave.IsCollected && wave.WaveIndex < mission.WavesPassed
        select (mission.Index, wave.WaveIndex);

    /// <summary>Returns what was granted.</summary>
    public IReadOnlyList<EntityQuantity<IRewardable>> CollectRewards(int missionIndex, int waveIndex)
    {
        // Comes first, so that a mission without rewards fails with Find's message before its
        // index is used on the progress list.
        var wave = Find(missionIndex, waveIndex);
        var progress = campaignService.GetProgress().Missions[missionIndex];
        // With 3 waves passed, waves 0 to 2 can be collected and wave 3 throws.
        if (!progress.IsAvailable || progress.WavesPassed - 1 < waveIndex)
            throw new InvalidOperationException($"Rewards for mission '{missionIndex}' wave '{waveIndex}' not available");
        if (wave.IsCollected)
            throw new InvalidOperationException($"Mission '{missionIndex}' wave '{waveIndex}' already collected");
        // Marked before granting, so an exception in the loop below can't leave the wave open for
        // a second collection.
        wave.IsCollected = true;
        model.IsDirty = true;
        var granted = new List<EntityQuantity<IRewardable>>();
        foreach (var reward in wave.Rewards)
        {
            // Registered directly before each currency reward is collected.
            if (reward.Entity.Kind == EntityKind.Currency)
                currencyPlacements.RegisterPlacement(CurrencyPlacements.WAVE_REWARDS);
            granted.AddRange(rewardCollectorService.Collect(reward));
        }

        return granted;
    }

    /// <summary>For developers: nothing is granted or taken back.</summary>
    public void SetCollected(int missionIndex, int waveIndex, bool isCollected)
    {
        Find(missionIndex, waveIndex).IsCollected = isCollected;
        model.IsDirty = true;
    }

    private static CampaignMissionWaveRewardsModel CreateWave(CampaignMissionRewardsConfig.WaveRewards wave, bool isCollected) =>
        new(wave.WaveIndex, [.. wave.Rewards.Select(reward => (EntityQuantity<IRewardable>)reward)]) { IsCollected = isCollected };

    /// <summary>
    /// Throws the same message whether the mission or just the wave is missing.
    /// </summary>
    private CampaignMissionWaveRewardsModel Find(int missionIndex, int waveIndex) =>
        model.FindMission(missionIndex)?.FindWave(waveIndex)
        ?? throw new InvalidOperationException($"Mission at index '{missionIndex}' not exists or has no rewards");
}
