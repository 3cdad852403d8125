/*
 * Finds the pool by the asset id of the template and readies the trap it gets.
 */
namespace Vortane.Core.Network.Server;

/// <summary>Takes traps from their pools and places them.</summary>
public sealed class TrapFactory(IReadOnlyTrapPoolRepository poolRepository)
{
    public ITrap Create(ITrap template, Vector3 position) => Create(template.Identity!.AssetId, position);

    public ITrap Create(uint assetId, Vector3 position)
    {
        var trap = poolRepository[assetId].Get();
        // A trap from the pool may have died before, with its health at 0.
        trap.State.Health = trap.State.Config.Health;
        trap.Transform.Position = position;
        return trap;
    }
}
