using Microsoft.Data.Sqlite;
using SQLitePCL;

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

    private const string Memory = ":memory:";

    private readonly Lock _order = new();
    private readonly SqliteConnection _connection;
    private readonly string _path;
    private readonly bool _inMemory;
    private Task _last = Task.CompletedTask;
    private JointWork? _gathered;
    private volatile ProfileTrouble[] _troubles = [];

    /// <param name="copied">A file in memory begins as this one.</param>
    private ProfileFile(string path, Log? log, string? copied = null)
    {
        _path = path;
        _inMemory = path == Memory;
        Log = log;
        _connection = Connect(path);
        var patience = _connection.DefaultTimeout;
        try
        {
            // The player sees nothing until the file is open, so the wait for a locked one is short.
            _connection.DefaultTimeout = 3;
            _connection.Open();
            if (copied is not null)
                Copy(copied);
            if ((!_inMemory || copied is not null) && (string)_connection.Read("PRAGMA quick_check(1)")! is var found && found != "ok")
                throw new SqliteException(found, raw.SQLITE_CORRUPT);
            if (raw.sqlite3_db_readonly(_connection.Handle, "main") == 1)
                throw new SqliteException("The file is write-protected.", raw.SQLITE_READONLY);
            // Written aside and forced to the disk, a transaction survives the end of the process and of the power.
            _connection.Run("PRAGMA journal_mode = WAL; PRAGMA synchronous = FULL;");
            // Reading works while another program has the file; only a transaction tells whether writing does.
            using var transaction = _connection.BeginTransaction();
            _connection.Run(Layout);
            transaction.Commit();
            _connection.DefaultTimeout = patience;
        }
        catch
        {
            _connection.Dispose();
            throw;
        }
    }

    /// <summary>All that the player has to know, each once. Any thread may add to it.</summary>
    public IReadOnlyList<ProfileTrouble> Troubles => _troubles;

    internal Log? Log { get; }

    /// <summary>
    /// Opens or makes the file. Nothing about it stops the program: a damaged one is set aside, and where none can be
    /// written the player goes on with what can be read, in memory.
    /// </summary>
    public static ProfileFile Open(string path, Log log)
    {
        ProfileFile file;
        string? aside = null;
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
            try
            {
                return new ProfileFile(path, log);
            }
            catch (SqliteException damage) when (damage.SqliteErrorCode is raw.SQLITE_CORRUPT or raw.SQLITE_NOTADB)
            {
                aside = SetAside(path);
                log.Warning($"The player's file {path} is damaged ({damage.Message}). It was renamed to {aside}, and a new one was started.");
                file = new ProfileFile(path, log);
            }
        }
        catch (Exception failure) when (failure is SqliteException or IOException or UnauthorizedAccessException)
        {
            log.Error($"The player's file {path} can't be opened: {failure.Message} Progress will not be saved. Check the permissions of its folder and the free disk space.");
            file = OpenInMemory(path, log);
        }

        if (aside is not null)
            file.Report(ProfileFault.Damaged, aside);
        return file;
    }

    public static ProfileFile InMemory() => new(Memory, null);

    /// <param name="path">Another file than this one.</param>
    public void Report(ProfileFault fault, string? path = null)
    {
        lock (_order)
        {
            if (!Array.Exists(_troubles, known => known.Fault == fault))
                _troubles = [.. _troubles, new ProfileTrouble(fault, path ?? _path)];
        }
    }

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
            _last = _last.ContinueWith(_ => NoteFailure(work.Run(_connection)), TaskScheduler.Default);
        }
    }

    private T Commit<T>(Func<SqliteConnection, T> work)
    {
        try
        {
            using var transaction = _connection.BeginTransaction();
            var result = work(_connection);
            transaction.Commit();
            return result;
        }
        catch (SqliteException failure)
        {
            NoteFailure(failure);
            throw;
        }
    }

    private void NoteFailure(SqliteException? failure)
    {
        if (failure is not null && !_inMemory)
            Report(ProfileFault.NotKept);
    }

    private void Copy(string path)
    {
        using var source = Connect(path, SqliteOpenMode.ReadOnly);
        source.Open();
        source.BackupDatabase(_connection);
    }

    /// <summary>Without a pool the file is free as soon as it is closed.</summary>
    private static SqliteConnection Connect(string path, SqliteOpenMode mode = SqliteOpenMode.ReadWriteCreate) =>
        new(new SqliteConnectionStringBuilder { DataSource = path, Mode = mode, Pooling = false }.ToString());

    private static ProfileFile OpenInMemory(string path, Log log)
    {
        var isLost = File.Exists(path);
        ProfileFile? file = null;
        // The second way needs no room beside the file, but knows nothing of what a killed program has left there.
        foreach (var way in isLost ? (string[])[path, $"{new Uri(Path.GetFullPath(path)).AbsoluteUri}?immutable=1"] : [])
        {
            try
            {
                file = new ProfileFile(Memory, log, copied: way);
                isLost = false;
                break;
            }
            catch (SqliteException failure)
            {
                log.Warning($"{way} can't be read: {failure.Message}");
            }
        }

        file ??= new ProfileFile(Memory, log);
        file.Report(isLost ? ProfileFault.NeitherReadNorKept : ProfileFault.NotKept, path);
        return file;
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
