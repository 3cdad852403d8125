namespace Vortane.Core;

/// <summary>What came of joining.</summary>
public enum ClientConnectionResult
{
    Successful = 0,
    DeclinedByPlayersCount = 1,

    /// <summary>Never travels: the client finds it out by itself.</summary>
    DeclinedByClientTimeout = 2,

    /// <summary>Another connection plays the unit that he has asked for, and it is alive.</summary>
    DeclinedAsPlaying = 3,

    /// <summary>Never travels: the server does not talk to a game that has other things in it.</summary>
    DeclinedByVersion = 4,
}
