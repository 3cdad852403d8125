namespace Vortane.Core.Battle.Shared.Impact;

/// <summary>Knows how many are tied together.</summary>
public interface ILinkRankProvider
{
    int LinkRank { get; }
}
