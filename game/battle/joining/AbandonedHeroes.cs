namespace Vortane.Core.Network.Server;

/// <summary>
/// The heroes whose players have left, the longest gone first. Only one of these is ever given back: every client knows
/// the identifiers of all units, and must not get another's or a bot's by naming it. As many stay as the mission admits
/// players, or one who comes and goes under ever new names would fill the battle.
/// </summary>
public sealed class AbandonedHeroes(IMissionConfig missionConfig, IBotSpawnFacade spawnFacade)
{
    private readonly List<UnitNetwork> _heroes = [];

    public void Add(UnitNetwork hero)
    {
        _heroes.RemoveAll(other => !other.Exists());
        _heroes.Add(hero);
        if (_heroes.Count <= missionConfig.PlayersLimit)
            return;
        var oldest = _heroes[0];
        _heroes.RemoveAt(0);
        spawnFacade.DestroyBot(oldest);
    }

    /// <summary>The hero of a player who comes back; none when it is gone.</summary>
    public UnitNetwork? Take(string playerId)
    {
        var hero = _heroes.Find(hero => hero.Exists() && hero.UnitNetworkState.PlayerId == playerId);
        if (hero is not null)
            _heroes.Remove(hero);
        return hero;
    }
}
