/*
 * Turns the stored position into a list of missions and keeps track of the current one. Init
 * builds the list and has to run first; MoveTo then derives the state of all missions from a
 * single index. Neither of them sets IsDirty, so loading alone causes no writing.
 */
namespace Vortane.Meta.Features.Campaign;

/// <inheritdoc/>
public sealed class CampaignProgressModel : ICampaignProgressModel, IChangeable
{
    public bool IsDirty { get; set; }

    public CampaignMissionProgressModel CurrentMission { get; set; } = null!;

    public IReadOnlyList<CampaignMissionProgressModel> Missions { get; private set; } = [];

    /// <summary>
    /// Also true for an empty list, and thus before Init.
    /// </summary>
    public bool IsCompleted => Missions.All(mission => mission.IsCompleted);

    ICampaignMissionProgressModel ICampaignProgressModel.CurrentMission => CurrentMission;

    IReadOnlyList<ICampaignMissionProgressModel> ICampaignProgressModel.Missions => Missions;

    /// <summary>A position that no longer exists is replaced by the nearest end of the campaign.</summary>
    public void Init(CampaignSequenceConfig sequence, CampaignProgressEntity progress)
    {
        // Without a mission there is no valid index, and MoveTo would fail with a less helpful
        // exception.
        if (sequence.Missions.Length == 0)
            throw new InvalidOperationException($"{sequence} has no missions, so there is nothing to play.");
        Missions = [.. sequence.Missions.Select((config, i) => new CampaignMissionProgressModel(i, config))];
        // With 5 missions, a stored index of -2 leads to mission 0, while 7 leads to mission 4
        // with all its waves passed, as int.MaxValue is clamped to the total.
        if (progress.MissionIndex < Missions.Count)
            MoveTo(Math.Max(progress.MissionIndex, 0), progress.WavesPassed);
        else
            MoveTo(Missions.Count - 1, int.MaxValue);
        // The player had won the last mission before others were added.
        if (CurrentMission is { IsCompleted: true, WavesPassed: > 0 } won && won.Index + 1 < Missions.Count)
            MoveTo(won.Index + 1, 0);
    }

    /// <summary>Earlier missions become completed, later ones locked.</summary>
    public void MoveTo(int missionIndex, int wavesPassed)
    {
        foreach (var mission in Missions)
        {
            // For index 2 and 3 waves, missions 0 and 1 get their full totals, mission 2 gets 3,
            // and later ones get 0.
            mission.WavesPassed = mission.Index < missionIndex ? mission.TotalWaves : mission.Index == missionIndex ? wavesPassed : 0;
            mission.IsAvailable = mission.Index <= missionIndex;
        }

        CurrentMission = Missions[missionIndex];
    }
}
