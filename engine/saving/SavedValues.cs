namespace Engine;

/// <summary>
/// Small values of this player on this machine: texts and whole numbers, by key. They are kept in memory. Changes are
/// written automatically within a second, in one transaction.
/// </summary>
public sealed class SavedValues
{
    /// <summary>
    /// In seconds. Changes are collected for this time, so that a value that is set in each frame only causes two
    /// writes a second.
    /// </summary>
    private const double Gathering = 0.5;

    /// <summary>In seconds. If the disk is full, writing is tried again after this time.</summary>
    private const double Patience = 10;

    private readonly ProfileFile? _file;
    private readonly Dictionary<string, object> _values = [];
    private readonly HashSet<string> _changed = [];
    private (Task<int> Done, string[] Keys)? _writing;
    private double _now;
    private double _due;

    public SavedValues(ProfileFile file)
    {
        _file = file;
        var stored = file.Run(db => db.ReadAll("SELECT key, value FROM saved", row => (row.GetString(0), row.GetValue(1))));
        foreach (var (key, value) in stored.GetAwaiter().GetResult())
            _values[key] = value;
    }

    private SavedValues()
    {
    }

    /// <summary>Values that are not written to the disk, for tests and servers.</summary>
    public static SavedValues InMemory() => new();

    public bool Has(string key) => _values.ContainsKey(key);

    public string GetText(string key, string absent = "") => _values.GetValueOrDefault(key) as string ?? absent;

    public int GetInt(string key, int absent = 0) => _values.GetValueOrDefault(key) is long number ? (int)number : absent;

    public void Set(string key, string? text) => Change(key, text ?? "");

    public void Set(string key, int number) => Change(key, (long)number);

    public void Remove(string key)
    {
        if (_values.Remove(key))
            NoteChange(key);
    }

    /// <summary>Writes all changes now, and returns when they are on the disk.</summary>
    public void Save()
    {
        Write();
        FinishWriting();
    }

    internal void Tick(double realNow)
    {
        _now = realNow;
        if (_writing is { Done.IsCompleted: true })
            FinishWriting();
        if (_changed.Count > 0 && _now >= _due && _writing is null)
            Write();
    }

    private void Change(string key, object value)
    {
        if (value.Equals(_values.GetValueOrDefault(key)))
            return;
        _values[key] = value;
        NoteChange(key);
    }

    private void NoteChange(string key)
    {
        if (_changed.Count == 0)
            _due = Math.Max(_due, _now + Gathering);
        _changed.Add(key);
    }

    private void Write()
    {
        FinishWriting();
        if (_file is null || _changed.Count == 0)
        {
            _changed.Clear();
            return;
        }

        var keys = _changed.ToArray();
        var values = Array.ConvertAll(keys, key => _values.GetValueOrDefault(key));
        _changed.Clear();
        _writing = (_file.Run(db =>
        {
            var rows = 0;
            for (var i = 0; i < keys.Length; i++)
                rows += values[i] is null
                    ? db.Run("DELETE FROM saved WHERE key = $0", keys[i])
                    : db.Run("INSERT OR REPLACE INTO saved VALUES ($0, $1)", keys[i], values[i]);
            return rows;
        }), keys);
    }

    private void FinishWriting()
    {
        if (_writing is not var (done, keys))
            return;
        _writing = null;
        try
        {
            done.GetAwaiter().GetResult();
        }
        catch (Exception failure)
        {
            _file!.Log?.Error($"The player's values can't be written; it is tried again in {Patience} s. {failure.Message}");
            _changed.UnionWith(keys);
            _due = _now + Patience;
        }
    }
}
