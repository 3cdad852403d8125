namespace Vortane.Core.UI.Hud;

/// <summary>A card for each player of the battle.</summary>
public interface ITeamPanel
{
    /// <summary>Counts a score up on its card. Does nothing if the unit has no card yet.</summary>
    void UpdateTeammatePanelAnimated(uint netId, string userName, int score, bool isLocalPlayer);

    /// <summary>Shows name and score at once, on a new card if there is none.</summary>
    void UpdateTeammatePanelDiscrete(UnitNetwork unit);

    void RemoveTeammatePanel(NetObject identity);

    /// <param name="emotionConfig">Null hides the last one.</param>
    void UpdateTeammatePanelEmotion(UnitNetwork unit, UnitEmotionConfig? emotionConfig);
}
