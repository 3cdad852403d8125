namespace Vortane.Core.Network.Server;

/// <summary>Takes lightnings from their pools and holds them ready.</summary>
public sealed class ChainLightningFactory(IReadOnlyChainLightningPoolRepository poolRepository)
{
    /// <param name="source">Which way it will fly.</param>
    public IChainLightning Create(ChainLightningConfig config, NetObject source, Vector3 position)
    {
        var lightning = poolRepository[config.Template.Identity.AssetId].Get();
        lightning.Transform.Position = position + Vector3.UnitY * config.HeightOffset;
        lightning.Transform.EulerAngles = source.Transform.EulerAngles;
        return lightning;
    }
}
