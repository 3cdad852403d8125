/*
 * Asks the navigation helper whether a unit can move at the point, within the authored tolerance.
 */
namespace Vortane.Core.Features.EnemySpawn.Server;

/// <summary>Checks for walkable ground.</summary>
public sealed class NavMeshSpawnPointValidator : SpawnPointValidator
{
    [Authored] private float _tolerance = 0.1f;

    public override bool IsValidPoint(Vector3 position) => PositionHelper.IsValidToMove(position, _tolerance);
}
