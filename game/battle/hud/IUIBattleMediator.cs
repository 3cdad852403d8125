namespace Vortane.Core.UI.Battle;

/// <summary>The battle's interface, as the rest of the client uses it.</summary>
public interface IUIBattleMediator
{
    /// <summary>The own player's; none before he is seen, and after the end.</summary>
    UnitNetwork? PlayerUnit { get; set; }

    IHudMediator Hud { get; }

    IUIPlayerInputMediator InputMediator { get; }

    IFloatingTextsMediator FloatingTextsMediator { get; }

    IUIRevivePanelMediator RevivePanelMediator { get; }

    void EnableGameplayMode();

    /// <summary>False: there is no offer to go on, and nothing has changed.</summary>
    bool TryEnableReviveMode();
}
