namespace Vortane.Core.Network.Client.Observing;

/// <summary>Keeps the card of a player up to date.</summary>
public sealed class UnitObserver(ITeamPanel teamPanel) : ObjectObserver<UnitNetwork>
{
    protected override void OnSet(UnitNetwork unit) => UpdateScoreForPlayer(unit);

    protected override void Subscribe(UnitNetwork unit)
    {
        var state = unit.UnitNetworkState;
        Subscriptions.Add<IExp.Changed>(_ => CountUpScore(unit), on => state.ExpChanged += on, off => state.ExpChanged -= off);
    }

    protected override void OnRemove(UnitNetwork unit)
    {
        if (unit.UnitType == BattleUnitType.Player)
            teamPanel.RemoveTeammatePanel(unit.Identity);
    }

    private void CountUpScore(UnitNetwork unit) =>
        teamPanel.UpdateTeammatePanelAnimated(unit.NetId, unit.UnitNetworkState.PlayerName, unit.UnitNetworkState.Exp, unit.IsLocalPlayer);

    private void UpdateScoreForPlayer(UnitNetwork unit)
    {
        if (unit.UnitType == BattleUnitType.Player)
            teamPanel.UpdateTeammatePanelDiscrete(unit);
    }
}
