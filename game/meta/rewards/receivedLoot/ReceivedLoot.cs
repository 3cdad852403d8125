namespace Vortane.Meta.Features.Rewarding;

/// <summary>
/// Remembers how many pieces of loot this player has got from each hero, so that players who come back to a battle only
/// get the others.
/// </summary>
public sealed class ReceivedLoot : IChangeable
{
    /// <summary>The number of heroes that are remembered. A player can only come back to the latest ones.</summary>
    private const int MostHeroes = 10;

    private List<HeroLoot> _heroes = [];

    public bool IsDirty { get; set; }

    /// <summary>In the order in which they last got something.</summary>
    public IReadOnlyList<HeroLoot> Heroes => _heroes;

    /// <param name="hero">The <see cref="CollectedLootDto.Id"/> of its loot.</param>
    public int this[long hero]
    {
        get => _heroes.Find(known => known.Id == hero).Count;
        set
        {
            if (value == this[hero])
                return;
            _heroes.RemoveAll(known => known.Id == hero);
            _heroes.Add(new HeroLoot(hero, value));
            if (_heroes.Count > MostHeroes)
                _heroes.RemoveAt(0);
            IsDirty = true;
        }
    }

    /// <summary>Loading does not count as a change.</summary>
    public void Init(List<HeroLoot> heroes) => _heroes = heroes;

    public readonly record struct HeroLoot(long Id, int Count);
}
