namespace Engine;

/// <summary>Finds other players and a server for them. The game creates a ticket and asks now and then what became of it.</summary>
public interface IOnlineMatchmaker
{
    /// <param name="players">The data of each player for the rules of the queue, by the players' identifiers.</param>
    /// <returns>The ticket's identifier.</returns>
    Task<string> CreateTicket(IReadOnlyDictionary<string, object?> players, string queue, IReadOnlyDictionary<string, object>? attributes = null);

    /// <summary>None until the service has dealt with the ticket.</summary>
    Task<MatchOffer?> GetOffer(string ticket);

    Task DeleteTicket(string ticket);
}

/// <summary>How the search stands; where a match was found, also where it is played.</summary>
public sealed record MatchOffer(MatchSearch Search, string MatchId = "", string ServerAddress = "", int? ServerPort = null);

public enum MatchSearch
{
    Timeout = 1,
    Failed = 2,
    InProgress = 3,
    Found = 4,
}
