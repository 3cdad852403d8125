namespace Vortane.Core.UI.Hud;

/// <summary>What is on the screen while the hero fights.</summary>
public interface IHudMediator
{
    UIPointerViewport PointerViewport { get; }

    UIBattleCardsPanel CardsPanel { get; }

    ITeamPanel TeamPanel { get; }

    /// <summary>What players have to see to beside the waves.</summary>
    IUIActivityPanel ActivityPanel { get; }

    /// <summary>The same with more words.</summary>
    UIActivityDescriptionPanel ActivityDescription { get; }

    ISpecialProgressBarsPanel SpecialProgressBars { get; }

    DamageDirectionIndicator DamageDirectionIndicator { get; }

    UIMissionTimer MissionTimer { get; }

    /// <summary>What the own hero is in for.</summary>
    UIUnitEffectsView UnitEffects { get; }

    UiKillStreak KillStreak { get; }
}
