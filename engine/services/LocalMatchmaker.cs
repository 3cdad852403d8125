namespace Engine;

/// <summary>Finds no other players: every search ends at once, and the player hosts the battle.</summary>
public sealed class LocalMatchmaker(ServiceLine line) : IOnlineMatchmaker
{
    private int _tickets;

    /// <summary>What every ticket gets.</summary>
    public MatchOffer? Offer { get; set; } = new(MatchSearch.Timeout);

    public async Task<string> CreateTicket(IReadOnlyDictionary<string, object?> players, string queue, IReadOnlyDictionary<string, object>? attributes = null)
    {
        await line.Cross("LocalMatchmaker.CreateTicket");
        return $"{++_tickets}";
    }

    public async Task<MatchOffer?> GetOffer(string ticket)
    {
        await line.Cross("LocalMatchmaker.GetOffer");
        return Offer;
    }

    public Task DeleteTicket(string ticket) => line.Cross("LocalMatchmaker.DeleteTicket");
}
