using Microsoft.Data.Sqlite;

namespace Engine;

/// <summary>
/// Changes that are written to the disk in one transaction: a killed program keeps all of them or none. A change that
/// throws an exception is undone, and the others are still written.
/// </summary>
internal sealed class JointWork
{
    private readonly List<(Action<SqliteConnection> Change, TaskCompletionSource Done)> _changes = [];

    public Task Add(Action<SqliteConnection> change)
    {
        var done = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        _changes.Add((change, done));
        return done.Task;
    }

    /// <returns>The first error of the file itself, if there was any.</returns>
    public SqliteException? Run(SqliteConnection connection)
    {
        var failures = new Exception?[_changes.Count];
        try
        {
            using var transaction = connection.BeginTransaction();
            for (var i = 0; i < failures.Length; i++)
                failures[i] = Try(connection, _changes[i].Change);
            transaction.Commit();
        }
        catch (Exception failure)
        {
            Array.Fill(failures, failure);
        }

        for (var i = 0; i < failures.Length; i++)
        {
            if (failures[i] is { } failure)
                _changes[i].Done.SetException(failure);
            else
                _changes[i].Done.SetResult();
        }

        return failures.OfType<SqliteException>().FirstOrDefault();
    }

    private static Exception? Try(SqliteConnection connection, Action<SqliteConnection> change)
    {
        connection.Run("SAVEPOINT change");
        try
        {
            change(connection);
            return null;
        }
        catch (Exception failure)
        {
            connection.Run("ROLLBACK TO change");
            return failure;
        }
        finally
        {
            connection.Run("RELEASE change");
        }
    }
}
