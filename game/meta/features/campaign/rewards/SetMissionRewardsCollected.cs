/*
 * Sets the collected flag of one wave from the developer console. The wave options depend on the
 * mission chosen, and Execute passes both indices to CampaignRewardsService as numbers.
 */
using System.Globalization;

namespace Vortane.Meta.Features.Campaign.Debug;

/// <summary>Lets a wave's rewards be collected again, or not any more.</summary>
public sealed class SetMissionRewardsCollected : ConsoleCommand
{
    [ConsoleField(Options = nameof(GetMissionIndices))] public string MissionIndex = "0";
    [ConsoleField(Options = nameof(GetWaveIndices))] public string WaveIndex = "0";
    [ConsoleField] public bool IsCollected;

    private CampaignRewardsService _service = null!;

    public override string Path => "Meta/Campaign/Set Rewards Collected";

    [Inject]
    public void Constructor(CampaignRewardsService service) => _service = service;

    /// <summary>
    /// Throws if a text is no number, or if the mission or wave has no rewards.
    /// </summary>
    public override void Execute() =>
        _service.SetCollected(int.Parse(MissionIndex, CultureInfo.InvariantCulture), int.Parse(WaveIndex, CultureInfo.InvariantCulture), IsCollected);

    private IEnumerable<int> GetMissionIndices() => _service.GetRewards().Missions.Select(mission => mission.MissionIndex);

    /// <summary>
    /// If the mission text is no number or names a mission without rewards, 0 is the single option.
    /// </summary>
    private IEnumerable<int> GetWaveIndices() =>
        int.TryParse(MissionIndex, CultureInfo.InvariantCulture, out var index) && _service.GetRewards().TryGetMissionRewards(index, out var mission)
            ? mission.WaveRewards.Select(wave => wave.WaveIndex)
            : [0];
}
