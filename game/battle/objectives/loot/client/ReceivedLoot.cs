namespace Vortane.Core.Network.Client.Observing;

/// <summary>
/// Remembers how many pieces of loot this player has got from each hero, so that players who come back only get the
/// others. It is written together with the loot itself, so that loot which is lost when the program is killed counts as not
/// received.
/// </summary>
public sealed class ReceivedLoot(IOnlineData data) : DataSyncService
{
    private const string Key = "ReceivedLoot";

    /// <summary>More than a player can still come back to.</summary>
    private const int MostHeroes = 10;

    /// <summary>The latest is the last one.</summary>
    private List<HeroLoot> _heroes = [];
    private bool _hasChanges;

    protected internal override bool HasChanges => _hasChanges;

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
            _hasChanges = true;
        }
    }

    public async Task InitializeAsync()
    {
        _heroes = await data.LoadOrSetAsideAsync<List<HeroLoot>>(Key) ?? [];
        StartSync();
    }

    protected override async Task SyncAsync()
    {
        if (!_hasChanges)
            return;
        _hasChanges = false;
        try
        {
            await data.SaveAsync(Key, _heroes);
        }
        catch
        {
            _hasChanges = true;
            throw;
        }
    }

    private readonly record struct HeroLoot(long Id, int Count);
}
