namespace Vortane.Core.Network.Client;

/// <summary>Makes a client's copies of units follow their synced state.</summary>
public sealed class UnitStateMachineFactory(IServiceRoster serviceRoster, AimTargetFinder aimTargetFinder)
{
    public BehaviourStateMachineHandler Create(UnitNetwork unit) => BehaviourStateMachineHandler.Create(unit, serviceRoster, aimTargetFinder);
}
