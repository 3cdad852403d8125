/*
 * Lets PawnFactory get a unit's handler without knowing how it is built.
 */
namespace Vortane.Core.Network.Server;

public interface IPawnStateMachineHandlerFactory
{
    BehaviourStateMachineHandler Create(UnitNetwork pawn);
}
