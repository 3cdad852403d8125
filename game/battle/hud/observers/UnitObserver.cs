/*
 * Joins three sources for one player: experience goes to the card, while reanimation and emotions
 * go to the pointer. Pointer changes all run through one method, which builds the pointer's data
 * anew from the present state. Other units get neither card nor pointer. The emotion on the card
 * is not set here; here it only changes the pointer.
 */
namespace Vortane.Core.Network.Client.Observing;

/// <summary>Keeps the card of a player up to date, and, except for the local player, the pointer to their hero.</summary>
public sealed class UnitObserver(ITeamPanel teamPanel, UIPointerFacade pointerFacade) : ObjectObserver<UnitNetwork>
{
    private ShownEmotion? _shownEmotion;
    /// <summary>
    /// The emotion that the pointer shows now, or null for the hero's own picture. It is stored
    /// because a change in reanimation also rebuilds the pointer and must not lose it.
    /// </summary>
    private UnitEmotionConfig? _emotion;

    protected override void OnSet(UnitNetwork unit)
    {
        if (unit.UnitType == BattleUnitType.Player)
            teamPanel.UpdateTeammatePanelDiscrete(unit);
        UpdateAllyPointer(unit);
    }

    protected override void Subscribe(UnitNetwork unit)
    {
        if (unit.UnitType != BattleUnitType.Player)
            return;
        var (state, mechanic) = (unit.UnitNetworkState, unit.ReanimationMechanic);
        Subscriptions.Add<IExp.Changed>(_ => CountUpScore(unit), on => state.ExpChanged += on, off => state.ExpChanged -= off);
        // The four events cover both flags that the pointer reads, so a change of either one
        // redraws it.
        foreach (var change in new[] { mechanic.Enabled, mechanic.Disabled, mechanic.Activated, mechanic.Deactivated })
            Subscriptions.Add(change, () => UpdateAllyPointer(unit));
        _shownEmotion = new ShownEmotion(unit, emotion =>
        {
            _emotion = emotion;
            UpdateAllyPointer(unit);
        });
    }

    protected override void Unsubscribe(UnitNetwork unit)
    {
        // The helper does not call back when it is disposed. So the emotion is reset by hand, or
        // the next unit's pointer would begin with it.
        _shownEmotion?.Dispose();
        _emotion = null;
        pointerFacade.RemovePointer(unit.ViewSpawner.ViewContainer);
    }

    protected override void OnRemove(UnitNetwork unit)
    {
        if (unit.UnitType == BattleUnitType.Player)
            teamPanel.RemoveTeammatePanel(unit.Identity);
    }

    /// <summary>
    /// Used when experience changes while the card is on the screen; a newly set unit takes the
    /// discrete update instead.
    /// </summary>
    private void CountUpScore(UnitNetwork unit) =>
        teamPanel.UpdateTeammatePanelAnimated(unit.NetId, unit.UnitNetworkState.PlayerName, unit.UnitNetworkState.Exp, unit.IsLocalPlayer);

    private void UpdateAllyPointer(UnitNetwork unit)
    {
        if (unit.UnitType != BattleUnitType.Player || unit.IsLocalPlayer)
            return;
        // True while reanimation is enabled but not active. The pointer then pulses and stays
        // visible even when the hero is on the screen. Once reanimation becomes active, both end.
        var waitsForHelp = unit.ReanimationMechanic is { IsEnabled: true, IsActive: false };
        // The view container is also what the pointer is removed by, so both calls must use the
        // same one.
        pointerFacade.CreatePointer(unit.ViewSpawner.ViewContainer, new UIPointerData
        {
            Icon = _emotion is null ? unit.UnitNetworkState.UnitConfig?.Sprite : _emotion.Sprite,
            Pulsation = waitsForHelp,
            HasMessage = _emotion is not null,
            VisibleInsideViewport = waitsForHelp,
        }, UIPointerType.Ally);
    }
}
