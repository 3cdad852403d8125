/*
 * Looks for colliders of the chosen layers in a sphere around the point and accepts it only when
 * none is found, reusing one buffer.
 */
namespace Vortane.Core.Features.EnemySpawn.Server;

/// <summary>Checks that nothing is there.</summary>
public sealed class PhysicsSpawnPointValidator : SpawnPointValidator
{
    [Authored] private LayerMask _blockSpawnLayer;
    [Authored] private float _radius;

    /// <summary>One hit is enough.</summary>
    private readonly Collider[] _colliders = new Collider[1];

    public override bool IsValidPoint(Vector3 position) => World.Physics.OverlapSphere(position, _radius, _colliders, _blockSpawnLayer) == 0;
}
