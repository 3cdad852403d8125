namespace Vortane.Core;

/// <summary>What came of joining. The last one never travels: the client finds it out by itself.</summary>
public enum ClientConnectionResult
{
    Successful = 0,
    DeclinedByPlayersCount = 1,
    DeclinedByClientTimeout = 2,
}
