/*
 * Gives a pooled capsule the pose and scale from the spawn message.
 */
namespace Vortane.Core.Network.Client;

/// <summary>Takes a client's capsules from their pool.</summary>
public sealed class EnergyCapsuleFactory(EnergyCapsulePool pool)
{
    public IClientEnergyCapsule Create(SpawnMessage message)
    {
        var capsule = pool.Get();
        // The capsule's Reset leaves its transform alone, so each use sets it anew.
        capsule.Transform.SetPose(message.Position, message.Rotation);
        capsule.Transform.LocalScale = message.LocalScale;
        return capsule;
    }
}
