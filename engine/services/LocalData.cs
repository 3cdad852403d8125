namespace Engine;

/// <summary>Keeps the player's data in his file on this machine.</summary>
public sealed class LocalData(ProfileFile file, ServiceLine line, LocalAccounts accounts) : LocalService(file, line), IOnlineData
{
    public async Task<IReadOnlyDictionary<string, StoredJson>> Load(params IReadOnlyCollection<string> keys)
    {
        var player = accounts.SignedIn;
        return await Call<IReadOnlyDictionary<string, StoredJson>>(db =>
        {
            var found = new Dictionary<string, StoredJson>();
            foreach (var key in keys)
            {
                if (db.Read("SELECT json FROM data WHERE player = $0 AND key = $1", player, key) is string json)
                    found[key] = new StoredJson(json);
            }

            return found;
        });
    }

    public async Task Save(IReadOnlyDictionary<string, object?> values)
    {
        var player = accounts.SignedIn;
        // Written out now: the game goes on changing its records while the file is being written.
        var texts = values.Select(value => (value.Key, Json: Json.Write(value.Value))).ToArray();
        await Call(db =>
        {
            foreach (var (key, json) in texts)
                db.Run("INSERT OR REPLACE INTO data VALUES ($0, $1, $2)", player, key, json);
            return texts.Length;
        });
    }
}
