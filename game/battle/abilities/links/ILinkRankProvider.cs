namespace Vortane.Core.Battle.Shared.Impact;

/// <summary>Knows how many units are linked together.</summary>
public interface ILinkRankProvider
{
    int LinkRank { get; }
}
