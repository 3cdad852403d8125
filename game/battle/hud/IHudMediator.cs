namespace Vortane.Core.UI.Hud;

/// <summary>What is on the screen while the hero fights.</summary>
public interface IHudMediator
{
    UIPointerViewport PointerViewport { get; }

    UIBattleCardsPanel CardsPanel { get; }

    ITeamPanel TeamPanel { get; }

    /// <summary>The activities that players have to complete besides the waves.</summary>
    IUIActivityPanel ActivityPanel { get; }

    /// <summary>The same, with longer texts.</summary>
    UIActivityDescriptionPanel ActivityDescription { get; }

    ISpecialProgressBarsPanel SpecialProgressBars { get; }

    DamageDirectionIndicator DamageDirectionIndicator { get; }

    UIMissionTimer MissionTimer { get; }

    /// <summary>The status effects of the local player's hero.</summary>
    UIUnitEffectsView UnitEffects { get; }

    UiKillStreak KillStreak { get; }
}
