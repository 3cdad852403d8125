/*
 * Moves campaign progress from the developer console. Execute parses the chosen mission index,
 * moves the model there and marks it dirty.
 */
using System.Globalization;

namespace Vortane.Meta.Features.Campaign.Debug;

/// <summary>Puts the player anywhere in the campaign.</summary>
public sealed class SetCampaignProgressCommand : ConsoleCommand
{
    [ConsoleField(Options = nameof(GetMissionIds))] public string MissionId = "0";
    [ConsoleField] public int WavesPassed;

    private CampaignProgressModel _model = null!;

    public override string Path => "Meta/Campaign/Set Progress";

    [Inject]
    public void Constructor(CampaignProgressModel model) => _model = model;

    public override void Execute()
    {
        // The text has to be the mission's index; a config id makes int.Parse throw.
        _model.MoveTo(int.Parse(MissionId, CultureInfo.InvariantCulture), WavesPassed);
        _model.IsDirty = true;
    }

    /// <summary>
    /// The index in front keeps labels apart, since ToDictionary throws on equal keys.
    /// </summary>
    private Dictionary<string, int> GetMissionIds() => _model.Missions.ToDictionary(mission => $"{mission.Index} {mission.Config.Id}", mission => mission.Index);
}
