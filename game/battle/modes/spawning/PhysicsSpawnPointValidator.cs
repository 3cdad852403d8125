namespace Vortane.Core.Features.EnemySpawn.Server;

/// <summary>Nothing must stand there.</summary>
public sealed class PhysicsSpawnPointValidator : SpawnPointValidator
{
    [Authored] private LayerMask _blockSpawnLayer;
    [Authored] private float _radius;

    public override bool IsValidPoint(Vector3 position)
    {
        Span<Collider> colliders = new Collider[1];
        return World.Physics.OverlapSphere(position, _radius, colliders, _blockSpawnLayer) == 0;
    }
}
