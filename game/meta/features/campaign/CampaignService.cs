namespace Vortane.Meta.Features.Campaign;

/// <summary>Manages the player's progress from mission to mission.</summary>
public sealed class CampaignService(CampaignProgressModel model)
{
    public event Action<ICampaignMissionProgressModel>? MissionProgressChanged;

    /// <summary>The next mission is already open then. After the last one, it is raised again by each later battle, even a lost one.</summary>
    public event Action<ICampaignMissionProgressModel>? MissionCompleted;

    public CampaignSequenceConfig Sequence { get; private set; } = null!;

    public void Init(CampaignSequenceConfig sequence) => Sequence = sequence;

    public ICampaignProgressModel GetProgress() => model;

    /// <summary>Sets how many waves of the current mission were passed; a lower number than before is ignored.</summary>
    public void UpdateProgress(int wavesPassed)
    {
        if (wavesPassed < 0)
            throw new ArgumentOutOfRangeException(nameof(wavesPassed), wavesPassed, "Value must be positive");
        var mission = model.CurrentMission;
        if (mission.WavesPassed < wavesPassed && !mission.IsCompleted)
        {
            mission.WavesPassed = wavesPassed;
            model.IsDirty = true;
            MissionProgressChanged.Raise(mission);
        }

        if (!mission.IsCompleted)
            return;
        if (mission.Index + 1 < model.Missions.Count)
        {
            model.CurrentMission = model.Missions[mission.Index + 1];
            model.CurrentMission.IsAvailable = true;
            model.IsDirty = true;
        }

        MissionCompleted.Raise(mission);
    }
}
