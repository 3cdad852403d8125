namespace Vortane.Core.UI.Battle;

/// <summary>The battle's interface, as the rest of the client uses it.</summary>
public interface IUIBattleMediator
{
    /// <summary>The own player's; none before he is seen, and after the end.</summary>
    UnitNetwork? PlayerUnit { get; set; }

    IHudMediator Hud { get; }

    ITotemsPanel TotemsPanel { get; }

    IFloatingTextsMediator FloatingTextsMediator { get; }

    /// <summary>Bars of things that stand in the battle.</summary>
    IUIBarPanel<IUIBarPanelItem> BarPanel { get; }

    IUIPlayerInputMediator InputMediator { get; }

    IUIRevivePanelMediator RevivePanelMediator { get; }

    IUIWinPanelMediator WinPanelMediator { get; }

    UIReanimationMediator ReanimationMediator { get; }

    /// <summary>Whom of the others the player hears.</summary>
    UIVoiceChatSettings VoiceChatSettings { get; }

    /// <summary>The way out.</summary>
    UIBattleMenuMediator? BattleMenu { get; }

    IUIBossPhasesMediator BossPhasesMediator { get; }

    UISurvivalModePanel SurvivalModePanel { get; }

    /// <summary>The battle is over, and the player reads how it has ended.</summary>
    bool IsFinished { get; }

    /// <summary>The hero is here, or stands again after an offer to go on.</summary>
    void EnableGameplayMode();

    /// <summary>For good.</summary>
    void EnableFinishedGameplayMode();

    /// <summary>False: there is no offer to go on, and nothing has changed.</summary>
    bool TryEnableReviveMode();

    /// <summary>The own hero is down: the player sees how he fares, and may look after the others.</summary>
    void EnableReanimationMode(ReanimationModeDTO dto);

    /// <summary>He stands again.</summary>
    void DisableReanimationMode();

    /// <summary>Somebody helps him up.</summary>
    void ActivateReanimationProcess();

    /// <summary>He was left alone again.</summary>
    void StopReanimationProcess();

    /// <summary>The player is told when he comes back by himself.</summary>
    void EnableAutoRespawn();

    void DisableAutoRespawn();

    void ShowMissionInfo(string regionName, string missionName);
}
