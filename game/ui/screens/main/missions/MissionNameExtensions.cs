namespace Vortane.Core.UI.Screens.Main;

public static class MissionNameExtensions
{
    /// <summary>Fills a text with the mission's number and name.</summary>
    public static void ShowMission(this LocalText text, ICampaignMissionProgressModel mission)
    {
        text.Set("INDEX", (mission.Index + 1).ToString(), refresh: false);
        text.Set("MISSION", mission.Config.Name.Name, translate: true);
    }
}
