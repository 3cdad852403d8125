using Microsoft.Data.Sqlite;
using SQLitePCL;

namespace Engine;

/// <summary>
/// Opens or creates a player's file. No problem with it stops the program: a damaged file is renamed and replaced, and if
/// the file can't be written, the game continues with a copy in memory.
/// </summary>
internal static class ProfileOpener
{
    /// <summary>The path of a database without a file.</summary>
    public const string Memory = ":memory:";

    private const string Layout = """
        CREATE TABLE IF NOT EXISTS saved (key TEXT PRIMARY KEY, value) WITHOUT ROWID;

        -- What lives online for players elsewhere.
        CREATE TABLE IF NOT EXISTS players (id TEXT PRIMARY KEY, name TEXT, account TEXT UNIQUE, remembered INTEGER NOT NULL DEFAULT 0) WITHOUT ROWID;
        CREATE TABLE IF NOT EXISTS data (player TEXT, key TEXT, json TEXT NOT NULL, PRIMARY KEY (player, key)) WITHOUT ROWID;
        CREATE TABLE IF NOT EXISTS items (player TEXT, id TEXT, definition TEXT NOT NULL, json TEXT NOT NULL, PRIMARY KEY (player, id));
        CREATE TABLE IF NOT EXISTS balances (player TEXT, currency TEXT, count INTEGER NOT NULL, PRIMARY KEY (player, currency));
        """;

    public static ProfileFile Open(string path, Log log)
    {
        ProfileFile file;
        string? aside = null;
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
            try
            {
                return new ProfileFile(OpenFile(path), path, log);
            }
            catch (SqliteException damage) when (damage.SqliteErrorCode is raw.SQLITE_CORRUPT or raw.SQLITE_NOTADB)
            {
                aside = SetAside(path);
                log.Warning($"The player's file {path} is damaged ({damage.Message}). It was renamed to {aside}, and a new one was started.");
                file = new ProfileFile(OpenFile(path), path, log);
            }
        }
        catch (Exception failure) when (failure is SqliteException or IOException or UnauthorizedAccessException)
        {
            log.Error($"The player's file {path} can't be opened: {failure.Message} Progress will not be saved. Check the permissions of its folder and the free disk space.");
            file = OpenCopy(path, log);
        }

        if (aside is not null)
            file.Report(ProfileFault.Damaged, aside);
        return file;
    }

    /// <summary>
    /// A new database is an empty file until its first write, and stays one if the program is killed before. Meanwhile a
    /// second file marks it as new: without this mark, an empty file has lost its content.
    /// </summary>
    private static SqliteConnection OpenFile(string path)
    {
        var mark = path + ".new";
        if (!File.Exists(path))
            File.WriteAllBytes(mark, []);
        else if (new FileInfo(path).Length == 0 && !File.Exists(mark))
            throw new SqliteException("It is empty.", raw.SQLITE_NOTADB);
        var database = OpenDatabase(path);
        try
        {
            File.Delete(mark);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            // Another program, such as a virus scanner, can hold a file for a moment. The next start deletes it.
        }

        return database;
    }

    /// <param name="copied">A file to copy into a database in memory.</param>
    public static SqliteConnection OpenDatabase(string path, string? copied = null)
    {
        var database = Connect(path);
        var patience = database.DefaultTimeout;
        try
        {
            // The player sees nothing until the file is open, so the wait for a locked one is short.
            database.DefaultTimeout = 3;
            database.Open();
            if (copied is not null)
                Copy(copied, database);
            if ((path != Memory || copied is not null) && (string)database.Read("PRAGMA quick_check(1)")! is var found && found != "ok")
                throw new SqliteException(found, raw.SQLITE_CORRUPT);
            if (raw.sqlite3_db_readonly(database.Handle, "main") == 1)
                throw new SqliteException("The file is write-protected.", raw.SQLITE_READONLY);
            // With these settings, a completed transaction survives a killed process and a power failure.
            database.Run("PRAGMA journal_mode = WAL; PRAGMA synchronous = FULL;");
            // Reading works even while another program locks the file. Only a transaction shows whether writing works.
            using var transaction = database.BeginTransaction();
            database.Run(Layout);
            transaction.Commit();
            database.DefaultTimeout = patience;
            return database;
        }
        catch
        {
            database.Dispose();
            throw;
        }
    }

    /// <summary>Without a pool the file is free as soon as it is closed.</summary>
    private static SqliteConnection Connect(string path, SqliteOpenMode mode = SqliteOpenMode.ReadWriteCreate) =>
        new(new SqliteConnectionStringBuilder { DataSource = path, Mode = mode, Pooling = false }.ToString());

    private static void Copy(string path, SqliteConnection into)
    {
        using var source = Connect(path, SqliteOpenMode.ReadOnly);
        source.Open();
        source.BackupDatabase(into);
    }

    /// <summary>Copies everything that can be read of the file into memory.</summary>
    private static ProfileFile OpenCopy(string path, Log log)
    {
        var isLost = File.Exists(path);
        SqliteConnection? database = null;
        // The second way creates no files beside this one, but ignores changes that a killed program has left in the log.
        foreach (var way in isLost ? (string[])[path, $"{new Uri(Path.GetFullPath(path)).AbsoluteUri}?immutable=1"] : [])
        {
            try
            {
                database = OpenDatabase(Memory, copied: way);
                isLost = false;
                break;
            }
            catch (SqliteException failure)
            {
                log.Warning($"{way} can't be read: {failure.Message}");
            }
        }

        var file = new ProfileFile(database ?? OpenDatabase(Memory), path, log, isInMemory: true);
        file.Report(isLost ? ProfileFault.NeitherReadNorKept : ProfileFault.NotKept);
        return file;
    }

    private static string SetAside(string path)
    {
        var aside = path + ".damaged";
        for (var i = 2; File.Exists(aside); i++)
            aside = $"{path}.damaged{i}";
        File.Move(path, aside);
        // The log of recent changes belongs to the damaged file, and would damage the new one.
        if (File.Exists(path + "-wal"))
            File.Move(path + "-wal", aside + "-wal", overwrite: true);
        File.Delete(path + "-shm");
        return aside;
    }
}
