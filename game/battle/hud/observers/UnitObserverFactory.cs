/*
 * Makes a new observer on each call; all share one panel and one pointer facade.
 */
namespace Vortane.Core.Network.Client.Observing;

public sealed class UnitObserverFactory(ITeamPanel teamPanel, UIPointerFacade pointerFacade)
{
    public UnitObserver Create() => new(teamPanel, pointerFacade);
}
