/*
 * Fills a pooled capsule with the config's energy and places it near its source.
 */
namespace Vortane.Core.Network.Server;

/// <summary>Takes capsules from their pool and lays them on the ground.</summary>
public sealed class EnergyCapsuleFactory(EnergyCapsulePool pool, EnergyCapsulePositionCalculator positionCalculator)
{
    public IServerEnergyCapsule Create(EnergyCapsuleConfig capsuleConfig, IEnergyCapsuleSource capsuleHost)
    {
        var capsule = pool.Get();
        capsule.State.Energy = capsuleConfig.Energy;
        // The source's height is dropped: (3, 2, 5) becomes (3, 0, 5) before the offset is added.
        capsule.Transform.Position = capsuleHost.Transform.Position with { Y = 0 } + positionCalculator.CalcPositionOffset(capsuleConfig);
        return capsule;
    }
}
