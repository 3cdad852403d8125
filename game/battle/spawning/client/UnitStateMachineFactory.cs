namespace Vortane.Core.Network.Client;

/// <summary>Lets the units that a client has from the server follow their state.</summary>
public sealed class UnitStateMachineFactory(IServiceRoster serviceRoster, AimTargetFinder aimTargetFinder)
{
    public BehaviourStateMachineHandler Create(UnitNetwork unit) => BehaviourStateMachineHandler.Create(unit, serviceRoster, aimTargetFinder);
}
