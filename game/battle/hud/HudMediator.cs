/*
 * Gives the client one place from which to reach the panels seen while the hero fights. It decides
 * nothing itself: each property hands out an authored reference, some of them only as an
 * interface. UIBattleMediator holds this component and fades it through SmoothActivator, which
 * IHudMediator leaves out, so users of the interface don't get that switch from it.
 */
namespace Vortane.Core.UI.Hud;

/// <inheritdoc cref="IHudMediator"/>
public sealed class HudMediator : SceneComponent, IHudMediator
{
    [Authored, Fill(From.Own)] private UISmoothActivator _smoothActivator = null!;
    /// <summary>
    /// Inactive children are searched too, so a panel that is hidden at that time is still found.
    /// </summary>
    [Authored, Fill(From.Children, inactive: true)] private TeamPanel _teamPanel = null!;
    [Authored, Fill(From.Children, inactive: true)] private SpecialProgressBarsPanel _specialProgressBars = null!;
    [Authored, Fill(From.Children, inactive: true)] private DamageDirectionIndicator _damageDirectionIndicator = null!;
    [Authored, Fill(From.Children, inactive: true)] private UIMissionTimer _missionTimer = null!;
    [Authored, Fill(From.Children, inactive: true)] private UIPointerViewport _pointerViewport = null!;
    [Authored, Fill(From.Children, inactive: true)] private UIBattleCardsPanel _cardsPanel = null!;
    /// <summary>
    /// Has no Fill, unlike the others, so it must be assigned by hand.
    /// </summary>
    [Authored] private UIUnitEffectsView _unitEffects = null!;
    [Authored, Fill(From.Children, inactive: true)] private UiKillStreak _killStreak = null!;
    [Authored, Fill(From.Children, inactive: true)] private UIActivityPanel _activityPanel = null!;
    [Authored, Fill(From.Children, inactive: true)] private UIActivityDescriptionPanel _activityDescription = null!;

    /// <summary>Fades the whole display.</summary>
    public ISmoothActivator SmoothActivator => _smoothActivator;

    public ITeamPanel TeamPanel => _teamPanel;

    public ISpecialProgressBarsPanel SpecialProgressBars => _specialProgressBars;

    public UIBattleCardsPanel CardsPanel => _cardsPanel;

    public IUIActivityPanel ActivityPanel => _activityPanel;

    public UIActivityDescriptionPanel ActivityDescription => _activityDescription;

    public DamageDirectionIndicator DamageDirectionIndicator => _damageDirectionIndicator;

    public UIMissionTimer MissionTimer => _missionTimer;

    public UIPointerViewport PointerViewport => _pointerViewport;

    public UIUnitEffectsView UnitEffects => _unitEffects;

    public UiKillStreak KillStreak => _killStreak;
}
