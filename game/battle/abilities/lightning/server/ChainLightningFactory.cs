namespace Vortane.Core.Network.Server;

/// <summary>Takes lightnings from their pools and prepares them.</summary>
public sealed class ChainLightningFactory(IReadOnlyChainLightningPoolRepository poolRepository)
{
    /// <param name="source">Its rotation is the direction of flight.</param>
    public IChainLightning Create(ChainLightningConfig config, NetObject source, Vector3 position)
    {
        var lightning = poolRepository[config.Template.Identity.AssetId].Get();
        lightning.Transform.Position = position + Vector3.UnitY * config.HeightOffset;
        lightning.Transform.EulerAngles = source.Transform.EulerAngles;
        return lightning;
    }
}
