namespace Vortane.Core.Network.Server;

/// <summary>Takes effect areas from their pools and lays them down.</summary>
public sealed class UnitEffectsAreaFactory(IReadOnlyUnitEffectsAreaPoolRepository poolRepository)
{
    /// <param name="source">Which way the area looks.</param>
    public IUnitEffectsArea Create(UnitEffectsAreaConfig config, NetObject source, Vector3 position)
    {
        var area = poolRepository[config.Template.Identity.AssetId].Get();
        area.Transform.Position = position;
        area.Transform.EulerAngles = source.Transform.EulerAngles;
        return area;
    }
}
