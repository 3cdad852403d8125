namespace Vortane.Core.Network.Client.Observing;

/// <summary>
/// Remembers how many pieces of loot this player has got from each hero, so that players who come back only get the
/// others. It is saved, because they may have restarted the program.
/// </summary>
public sealed class ReceivedLoot(ILocalDataProvider localData)
{
    private const string Key = "ReceivedLoot";

    /// <summary>More than a player can still come back to.</summary>
    private const int MostHeroes = 10;

    /// <summary>The latest is the last one.</summary>
    private readonly List<HeroLoot> _heroes = localData.Get<List<HeroLoot>>(Key) ?? [];

    /// <param name="hero">The <see cref="CollectedLootDto.Id"/> of its loot.</param>
    public int this[long hero]
    {
        get => _heroes.Find(known => known.Id == hero).Count;
        set
        {
            _heroes.RemoveAll(known => known.Id == hero);
            _heroes.Add(new HeroLoot(hero, value));
            if (_heroes.Count > MostHeroes)
                _heroes.RemoveAt(0);
            localData.Set(Key, _heroes);
        }
    }

    private readonly record struct HeroLoot(long Id, int Count);
}
