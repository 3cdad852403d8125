/*
 * Pairs the mission of a match with the players expected in it.
 */
namespace Vortane.Services.DGS;

public interface IAllocationData
{
    IMissionConfig Mission { get; }
    IReadOnlyList<MatchPlayer> Players { get; }
}
