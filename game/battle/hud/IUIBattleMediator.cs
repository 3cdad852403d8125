namespace Vortane.Core.UI.Battle;

/// <summary>The battle's interface, as the rest of the client uses it.</summary>
public interface IUIBattleMediator
{
    /// <summary>The local player's unit; null before it is in view, and after the end.</summary>
    UnitNetwork? PlayerUnit { get; set; }

    IHudMediator Hud { get; }

    ITotemsPanel TotemsPanel { get; }

    IFloatingTextsMediator FloatingTextsMediator { get; }

    /// <summary>Bars for objects in the battle.</summary>
    IUIBarPanel<IUIBarPanelItem> BarPanel { get; }

    IUIPlayerInputMediator InputMediator { get; }

    IUIRevivePanelMediator RevivePanelMediator { get; }

    IUIWinPanelMediator WinPanelMediator { get; }

    UIReanimationMediator ReanimationMediator { get; }

    /// <summary>Lets the player choose which other players can be heard.</summary>
    UIVoiceChatSettings VoiceChatSettings { get; }

    /// <summary>The menu for leaving the battle.</summary>
    UIBattleMenuMediator? BattleMenu { get; }

    IUIBossPhasesMediator BossPhasesMediator { get; }

    UISurvivalModePanel SurvivalModePanel { get; }

    /// <summary>The battle is over, and the result is shown.</summary>
    bool IsFinished { get; }

    /// <summary>Called when the player's hero has arrived, and when the battle goes on after an offered revive.</summary>
    void EnableGameplayMode();

    /// <summary>Called when the battle is over. It can't be undone.</summary>
    void EnableFinishedGameplayMode();

    /// <summary>Shows the offer of a revive. If there is none, it changes nothing and returns false.</summary>
    bool TryEnableReviveMode();

    /// <summary>
    /// Called when the local player's hero is down: the player sees the progress, and may watch the others.
    /// </summary>
    void EnableReanimationMode(ReanimationModeDTO dto);

    /// <summary>Called when the hero is up again.</summary>
    void DisableReanimationMode();

    /// <summary>Called when the hero begins to get up: with a friend's help, or alone at the end of a wave.</summary>
    void ActivateReanimationProcess();

    /// <summary>Called when no friend is helping any more.</summary>
    void StopReanimationProcess();

    /// <summary>Shows the player when the hero comes back without help.</summary>
    void EnableAutoRespawn();

    void DisableAutoRespawn();

    void ShowMissionInfo(string regionName, string missionName);
}
