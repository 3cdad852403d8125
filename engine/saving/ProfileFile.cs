using Microsoft.Data.Sqlite;

namespace Engine;

/// <summary>
/// The one file of a player on this machine. Each piece of work on it is a transaction: killed at any moment,
/// the program finds the last complete one. Work runs in order on another thread; in memory it runs at once.
/// </summary>
public sealed class ProfileFile : IDisposable
{
    private readonly Lock _order = new();
    private readonly SqliteConnection _connection;
    private readonly string _path;
    private readonly bool _isInMemory;
    private Task _last = Task.CompletedTask;
    private JointWork? _gathered;
    private volatile ProfileTrouble[] _troubles = [];

    /// <param name="isInMemory">The connection is to a copy, because the file can't be written.</param>
    internal ProfileFile(SqliteConnection connection, string path, Log? log = null, bool isInMemory = false)
    {
        _connection = connection;
        _path = path;
        Log = log;
        _isInMemory = isInMemory;
    }

    /// <summary>The problems that the player has to know about, each only once. Any thread can add one.</summary>
    public IReadOnlyList<ProfileTrouble> Troubles => _troubles;

    internal Log? Log { get; }

    /// <inheritdoc cref="ProfileOpener"/>
    public static ProfileFile Open(string path, Log log) => ProfileOpener.Open(path, log);

    public static ProfileFile InMemory() => new(ProfileOpener.OpenDatabase(ProfileOpener.Memory), ProfileOpener.Memory, isInMemory: true);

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
        if (_isInMemory)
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
    /// Makes a change in the same transaction as all others of this tick, so that a killed program never keeps a purchase
    /// without its payment, or the other way round.
    /// </summary>
    internal Task Change(Action<SqliteConnection> change)
    {
        if (_isInMemory || SynchronizationContext.Current is not { } loop)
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
        if (failure is not null && !_isInMemory)
            Report(ProfileFault.NotKept);
    }
}
