/*
 * Readies a pooled mine on the server: it is placed, turned and given its impact state before the
 * caller gets it. The host and the config are left to the caller.
 */
namespace Vortane.Core.Network.Server;

/// <summary>Takes mines from their pools and places them.</summary>
public sealed class MineFactory(IReadOnlyMinePoolRepository poolRepository, IRandom random, ImpactStateInitializer impactStateInitializer)
{
    public IMine Create(Mine template, Vector3 position) => Create(template.Identity.AssetId, position);

    public IMine Create(uint assetId, Vector3 position)
    {
        var mine = poolRepository[assetId].Get();
        mine.Transform.Position = position;
        // Only the heading is random; the tilt stays as it was.
        mine.Transform.EulerAngles = mine.Transform.EulerAngles with { Y = random.Range(-360, 360) };
        impactStateInitializer.Init(mine.ImpactState, mine);
        return mine;
    }
}
