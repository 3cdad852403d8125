/*
 * Follows the emotions of player units and shows them on the team panel and in the bubble at the
 * hero's view. Each player gets a helper that handles the timing and calls back with an emotion,
 * or with null at its end. The callback decides whether the change may be shown at all.
 */
namespace Vortane.Core.Network.Client.Observing;

/// <summary>Shows players' emotions above their heroes and on their cards.</summary>
public sealed class UnitEmotionObserver(ITeamPanel teamPanel, SurvivalModeState mode, ILogger<UnitEmotionObserver> logger) : CollectionObserver<UnitNetwork>
{
    private readonly Dictionary<UnitNetwork, ShownEmotion> _players = [];

    protected override void OnAdded(UnitNetwork unit)
    {
        // Other units show no emotions here. The second check keeps a player from getting two
        // helpers, which would show each emotion twice.
        if (unit.UnitType != BattleUnitType.Player || _players.ContainsKey(unit))
            return;
        _players.Add(unit, new ShownEmotion(unit, emotion => Show(unit, emotion)));
        logger.LogInfo($"Add player |{unit.UnitNetworkState.PlayerName}| id |{unit.NetId}|");
    }

    protected override void OnRemoved(UnitNetwork unit)
    {
        if (!_players.Remove(unit, out var shown))
            return;
        // Disposing stops the helper without a last call, so the emotion is cleared by hand on the
        // next line. In this order no later event can bring it back.
        shown.Dispose();
        Show(unit, null);
        logger.LogInfo($"Remove player |{unit.UnitNetworkState.PlayerName}|");
    }

    /// <summary>
    /// Null may come more than once for one emotion. If its time runs out while the hero is down,
    /// that call is ignored; the helper calls again when the hero is raised.
    /// </summary>
    private void Show(UnitNetwork unit, UnitEmotionConfig? emotion)
    {
        // An emotion that a downed hero shows stays until the hero is helped up.
        if (emotion is null && unit.IsDestroyedOrDead)
            return;
        // It would shine through the battle's result.
        if (emotion is not null && mode.Status == BattleModeStatus.Completed)
            return;
        // Comes before the check for the view, so the card is updated even if the hero has none.
        teamPanel.UpdateTeammatePanelEmotion(unit, emotion);
        if (unit.View.OrNull()?.EmotionMessage is not { } bubble)
            return;
        if (emotion is null)
            bubble.Hide();
        else
            bubble.ShowEmotion(emotion);
        logger.LogInfo(emotion is null ? $"Clear emotions |{unit.UnitNetworkState.PlayerName}|" : $"Apply emotion |{emotion.Id}| |{unit.UnitNetworkState.PlayerName}|");
    }
}
