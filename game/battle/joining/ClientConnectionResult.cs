namespace Vortane.Core;

/// <summary>The result of joining.</summary>
public enum ClientConnectionResult
{
    Successful = 0,
    DeclinedByPlayersCount = 1,

    /// <summary>Never sent: the client finds it out itself.</summary>
    DeclinedByClientTimeout = 2,

    /// <summary>The requested unit is already played over another connection that is alive.</summary>
    DeclinedAsPlaying = 3,

    /// <summary>Never sent: the server does not answer a game with other content or another version.</summary>
    DeclinedByVersion = 4,

    /// <summary>Never sent: the client can't read the mission's content.</summary>
    DeclinedAsDamaged = 5,
}
