namespace Vortane.Core.Network.Server;

/// <summary>
/// The heroes whose players have left, the longest gone first. Only these heroes can be given back, and only to a
/// client with the key of their player: every client knows the identifiers of all players, and must not get another
/// player's hero or a bot with them. Their number is limited to that of the mission's players, or a client that joins
/// again and again under new names would fill the battle. The one that has fought least makes way, so that such a client
/// can't drive out the hero of a player who comes back.
/// </summary>
public sealed class AbandonedHeroes(IMissionConfig missionConfig, IBotSpawnFacade spawnFacade)
{
    private readonly List<(UnitNetwork Unit, ulong Key)> _heroes = [];

    /// <summary>The keys of the clients that they belonged to.</summary>
    public IEnumerable<ulong> Keys => _heroes.Select(hero => hero.Key);

    /// <param name="key">The key of the client that it belonged to.</param>
    public void Add(UnitNetwork hero, ulong key)
    {
        _heroes.RemoveAll(other => !other.Unit.Exists());
        _heroes.Add((hero, key));
        if (_heroes.Count <= missionConfig.PlayersLimit)
            return;
        var least = _heroes.MinBy(other => other.Unit.UnitNetworkState.Exp);
        _heroes.Remove(least);
        spawnFacade.DestroyBot(least.Unit);
    }

    /// <summary>Removes them from the battle.</summary>
    public void Dismiss()
    {
        foreach (var (hero, _) in _heroes)
        {
            if (hero.Exists())
                spawnFacade.DestroyBot(hero);
        }

        _heroes.Clear();
    }

    /// <summary>The hero of a player who comes back; null when it no longer exists.</summary>
    public UnitNetwork? Take(string playerId, ulong key)
    {
        var hero = _heroes.Find(hero => hero.Key == key && hero.Unit.Exists() && hero.Unit.UnitNetworkState.PlayerId == playerId);
        _heroes.Remove(hero);
        return hero.Unit;
    }
}
