/*
 * Connects a button to the briefing window, whose texts SetMission replaces on each change of
 * mission, so that opening it needs no further data.
 */
namespace Vortane.Core.UI.Screens.Main;

public sealed class UIMissionBriefingWidget : SceneComponent
{
    [Authored] private Button _button = null!;
    [Authored] private UIMissionBriefingModal _modal = null!;

    /// <summary>
    /// Only the texts change here. The window is neither opened nor closed.
    /// </summary>
    public void SetMission(ICampaignMissionProgressModel mission) =>
        _modal.SetTitle(mission.Config.BriefingName.Name).SetDescription(mission.Config.BriefingDescription.Name);

    protected override void WhenStarted() => _button.Clicked.Add(_modal.Show);
}
