namespace Vortane.Core.Network.Server;

/// <summary>
/// The heroes whose players have left, the longest gone first. Only one of these is ever given back, and only to who has
/// the key of its player: every client knows the identifiers of all, and must not get another's hero or a bot by naming it.
/// As many stay as the mission admits players, or one who comes and goes under ever new names would fill the battle.
/// </summary>
public sealed class AbandonedHeroes(IMissionConfig missionConfig, IBotSpawnFacade spawnFacade)
{
    private readonly List<(UnitNetwork Unit, ulong Key)> _heroes = [];

    /// <param name="key">Of the client that it belonged to.</param>
    public void Add(UnitNetwork hero, ulong key)
    {
        _heroes.RemoveAll(other => !other.Unit.Exists());
        _heroes.Add((hero, key));
        if (_heroes.Count <= missionConfig.PlayersLimit)
            return;
        var oldest = _heroes[0].Unit;
        _heroes.RemoveAt(0);
        spawnFacade.DestroyBot(oldest);
    }

    /// <summary>The hero of a player who comes back; none when it is gone.</summary>
    public UnitNetwork? Take(string playerId, ulong key)
    {
        var hero = _heroes.Find(hero => hero.Key == key && hero.Unit.Exists() && hero.Unit.UnitNetworkState.PlayerId == playerId);
        _heroes.Remove(hero);
        return hero.Unit;
    }
}
