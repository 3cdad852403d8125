namespace Vortane.Core.Network.Client.Observing;

public sealed class UnitObserverFactory(ITeamPanel teamPanel)
{
    public UnitObserver Create() => new(teamPanel);
}
