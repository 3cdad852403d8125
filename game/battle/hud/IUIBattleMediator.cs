namespace Vortane.Core.UI.Battle;

/// <summary>The battle's interface, as the rest of the client uses it.</summary>
public interface IUIBattleMediator
{
    /// <summary>The own player's; none before he is seen, and after the end.</summary>
    UnitNetwork? PlayerUnit { get; set; }

    IHudMediator Hud { get; }

    IFloatingTextsMediator FloatingTextsMediator { get; }

    IUIPlayerInputMediator InputMediator { get; }

    IUIRevivePanelMediator RevivePanelMediator { get; }

    /// <summary>The way out.</summary>
    UIBattleMenuMediator? BattleMenu { get; }

    /// <summary>The hero is here, or stands again after an offer to go on.</summary>
    void EnableGameplayMode();

    /// <summary>For good.</summary>
    void EnableFinishedGameplayMode();

    /// <summary>False: there is no offer to go on, and nothing has changed.</summary>
    bool TryEnableReviveMode();
}
