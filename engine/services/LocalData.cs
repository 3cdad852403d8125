namespace Engine;

/// <summary>
/// Stores the player's data in the profile's file on this machine. All of it is read at once and then kept in memory,
/// because the game requests one key after the other when it starts.
/// </summary>
public sealed class LocalData(ProfileFile file, ServiceLine line, LocalAccounts accounts) : LocalService(file, line), IOnlineData
{
    private readonly ProfileFile _file = file;
    private string? _player;
    private Task<Dictionary<string, string>>? _known;

    public async Task<IReadOnlyDictionary<string, StoredJson>> Load(params IReadOnlyCollection<string> keys)
    {
        var player = accounts.SignedIn;
        await Cross();
        if (_player != player || _known is null or { IsFaulted: true })
        {
            _player = player;
            _known = _file.Run(db => db
                .ReadAll("SELECT key, json FROM data WHERE player = $0", row => (Key: row.GetString(0), Text: row.GetString(1)), player)
                .ToDictionary(row => row.Key, row => row.Text));
        }

        var known = await _known;
        return keys.Where(known.ContainsKey).ToDictionary(key => key, key => new StoredJson(known[key]));
    }

    public async Task Save(IReadOnlyDictionary<string, object?> values)
    {
        var player = accounts.SignedIn;
        // Written out now: the game goes on changing its records while the file is being written.
        var texts = values.Select(value => (value.Key, Json: Json.Write(value.Value))).ToArray();
        try
        {
            await Change(db =>
            {
                foreach (var (key, json) in texts)
                    db.Run("INSERT OR REPLACE INTO data VALUES ($0, $1, $2)", player, key, json);
            });
        }
        finally
        {
            _known = null;
        }
    }

    public async Task SetAside(string key)
    {
        await SetAside("data", "key", accounts.SignedIn, key);
        _known = null;
    }
}
