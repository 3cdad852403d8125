/*
 * Gathers what RespawnUnitService resets on a unit: impacts, movement and state values.
 */
namespace Vortane.Core.Services;

public interface IRespawnable : INetworkIdentifiable
{
    UnitMovementController UnitMovement { get; }
    ImpactState ImpactState { get; }
    IRespawnableState State { get; }
}
