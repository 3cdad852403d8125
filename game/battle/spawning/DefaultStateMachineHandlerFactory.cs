/*
 * Adds the shared services and the target finder to each call, so that callers need to know only
 * the pawn.
 */
namespace Vortane.Core.Network.Server;

/// <inheritdoc/>
public sealed class DefaultStateMachineHandlerFactory(IServiceRoster serviceRoster, AimTargetFinder aimTargetFinder) : IPawnStateMachineHandlerFactory
{
    public BehaviourStateMachineHandler Create(UnitNetwork pawn) => BehaviourStateMachineHandler.Create(pawn, serviceRoster, aimTargetFinder);
}
