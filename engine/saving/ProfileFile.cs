using Microsoft.Data.Sqlite;

namespace Engine;

/// <summary>
/// The one file of a player on this machine. Each piece of work on it is a transaction: killed at any moment,
/// the program finds the last complete one. Work runs in order beside the loop; in memory it runs at once.
/// </summary>
public sealed class ProfileFile : IDisposable
{
    private const string Layout = """
        CREATE TABLE IF NOT EXISTS saved (key TEXT PRIMARY KEY, value) WITHOUT ROWID;

        -- What lives online for players elsewhere.
        CREATE TABLE IF NOT EXISTS players (id TEXT PRIMARY KEY, name TEXT, account TEXT UNIQUE, remembered INTEGER NOT NULL DEFAULT 0) WITHOUT ROWID;
        CREATE TABLE IF NOT EXISTS data (player TEXT, key TEXT, json TEXT NOT NULL, PRIMARY KEY (player, key)) WITHOUT ROWID;
        CREATE TABLE IF NOT EXISTS items (player TEXT, id TEXT, definition TEXT NOT NULL, json TEXT NOT NULL, PRIMARY KEY (player, id));
        CREATE TABLE IF NOT EXISTS balances (player TEXT, currency TEXT, count INTEGER NOT NULL, PRIMARY KEY (player, currency));
        """;

    private const int Corrupt = 11;
    private const int NoDatabase = 26;

    private readonly Lock _order = new();
    private readonly SqliteConnection _connection;
    private readonly bool _inMemory;
    private Task _last = Task.CompletedTask;
    private JointWork? _gathered;

    private ProfileFile(string path, Log? log)
    {
        _inMemory = path == ":memory:";
        Log = log;
        // Without a pool the file is free as soon as it is closed.
        _connection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = path, Pooling = false }.ToString());
        try
        {
            _connection.Open();
            if (!_inMemory && (string)_connection.Read("PRAGMA quick_check(1)")! is var found && found != "ok")
                throw new SqliteException(found, Corrupt);
            // Written aside and forced to the disk, a transaction survives the end of the process and of the power.
            _connection.Run("PRAGMA journal_mode = WAL; PRAGMA synchronous = FULL;");
            _connection.Run(Layout);
        }
        catch
        {
            _connection.Dispose();
            throw;
        }
    }

    internal Log? Log { get; }

    /// <summary>
    /// Opens or makes the file. Nothing about it stops the program: a damaged one is set aside, and where none
    /// can be had the player goes on without one.
    /// </summary>
    public static ProfileFile Open(string path, Log log)
    {
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
            try
            {
                return new ProfileFile(path, log);
            }
            catch (SqliteException damage) when (damage.SqliteErrorCode is Corrupt or NoDatabase)
            {
                log.Warning($"The player's file {path} is damaged ({damage.Message}). It is kept as {SetAside(path)}; a new one begins.");
                return new ProfileFile(path, log);
            }
        }
        catch (Exception failure) when (failure is SqliteException or IOException or UnauthorizedAccessException)
        {
            log.Error($"The player's file {path} can't be opened: {failure.Message} Nothing of this run will be kept. Check the rights on its folder and the space on the disk.");
            return new ProfileFile(":memory:", log);
        }
    }

    public static ProfileFile InMemory() => new(":memory:", null);

    /// <summary>Runs work in a transaction of its own, after all that was given before.</summary>
    internal Task<T> Run<T>(Func<SqliteConnection, T> work)
    {
        if (_inMemory)
        {
            var done = new Task<T>(() => Commit(work));
            done.RunSynchronously();
            return done;
        }

        lock (_order)
        {
            BeginGathered();
            var next = _last.ContinueWith(_ => Commit(work), TaskScheduler.Default);
            _last = next;
            return next;
        }
    }

    /// <summary>
    /// Makes a change in one transaction with all others of the same tick: of a price and what it has bought, a killed
    /// program keeps both or neither.
    /// </summary>
    internal Task Change(Action<SqliteConnection> change)
    {
        if (_inMemory || SynchronizationContext.Current is not { } loop)
        {
            return Run(db =>
            {
                change(db);
                return true;
            });
        }

        lock (_order)
        {
            if (_gathered is null)
            {
                _gathered = new JointWork();
                loop.Post(_ => BeginGathered(), null);
            }

            return _gathered.Add(change);
        }
    }

    /// <summary>Waits for all work under way and closes the file.</summary>
    public void Dispose()
    {
        BeginGathered();
        Task.WaitAny(_last);
        _connection.Dispose();
    }

    private void BeginGathered()
    {
        lock (_order)
        {
            if (_gathered is not { } work)
                return;
            _gathered = null;
            _last = _last.ContinueWith(_ => work.Run(_connection), TaskScheduler.Default);
        }
    }

    private T Commit<T>(Func<SqliteConnection, T> work)
    {
        using var transaction = _connection.BeginTransaction();
        var result = work(_connection);
        transaction.Commit();
        return result;
    }

    private static string SetAside(string path)
    {
        var aside = path + ".damaged";
        for (var i = 2; File.Exists(aside); i++)
            aside = $"{path}.damaged{i}";
        File.Move(path, aside);
        // The half-written rest belongs to the damaged file and would damage the new one.
        if (File.Exists(path + "-wal"))
            File.Move(path + "-wal", aside + "-wal", overwrite: true);
        File.Delete(path + "-shm");
        return aside;
    }
}
