namespace Vortane.Core.Battle.Shared;

/// <summary>All chain lightnings that clients can be told to make.</summary>
public interface IChainLightningTemplateRoster
{
    IReadOnlyList<ChainLightning> Templates { get; }
}
