namespace Vortane.Core.Network.Server;

/// <summary>Takes effect areas from their pools and places them.</summary>
public sealed class UnitEffectsAreaFactory(IReadOnlyUnitEffectsAreaPoolRepository poolRepository)
{
    /// <param name="source">Its rotation becomes the area's.</param>
    public IUnitEffectsArea Create(UnitEffectsAreaConfig config, NetObject source, Vector3 position)
    {
        var area = poolRepository[config.Template.Identity.AssetId].Get();
        area.Transform.Position = position;
        area.Transform.EulerAngles = source.Transform.EulerAngles;
        return area;
    }
}
