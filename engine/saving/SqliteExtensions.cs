/*
 * Runs SQL on an open connection in one call: Command builds the statement and binds its
 * arguments, and the other methods execute it and dispose it before they return.
 */
using Microsoft.Data.Sqlite;

namespace Engine;

/// <summary>Short forms for statements; arguments are named $0, $1 and so on.</summary>
internal static class SqliteExtensions
{
    /// <summary>Runs statements and returns the number of changed rows.</summary>
    public static int Run(this SqliteConnection connection, string sql, params ReadOnlySpan<object?> arguments)
    {
        using var command = connection.Command(sql, arguments);
        return command.ExecuteNonQuery();
    }

    /// <summary>The first value of the first row, or null.</summary>
    public static object? Read(this SqliteConnection connection, string sql, params ReadOnlySpan<object?> arguments)
    {
        using var command = connection.Command(sql, arguments);
        // A missing row gives null and a stored NULL gives DBNull. Both leave here as null, so a
        // caller can't tell them apart.
        return command.ExecuteScalar() is var value and not DBNull ? value : null;
    }

    /// <summary>
    /// Calls row once for each result row, while the reader stands on it, so row must take its
    /// values out at once. Without rows the list is empty.
    /// </summary>
    public static List<T> ReadAll<T>(this SqliteConnection connection, string sql, Func<SqliteDataReader, T> row, params ReadOnlySpan<object?> arguments)
    {
        using var command = connection.Command(sql, arguments);
        using var reader = command.ExecuteReader();
        var rows = new List<T>();
        while (reader.Read())
            rows.Add(row(reader));
        return rows;
    }

    private static SqliteCommand Command(this SqliteConnection connection, string sql, ReadOnlySpan<object?> arguments)
    {
        var command = connection.CreateCommand();
        command.CommandText = sql;
        for (var i = 0; i < arguments.Length; i++)
            command.Parameters.AddWithValue($"${i}", arguments[i] ?? DBNull.Value);
        return command;
    }
}
