namespace Vortane.Core.Battle.Shared;

/// <summary>All chain lightnings that clients can create.</summary>
public interface IChainLightningTemplateRoster
{
    IReadOnlyList<ChainLightning> Templates { get; }
}
