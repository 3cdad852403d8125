using System.Runtime.CompilerServices;
using Microsoft.Data.Sqlite;

namespace Engine;

/// <summary>
/// The base class of services that use the profile's file instead of a server. All changes of one tick are one
/// transaction.
/// </summary>
public abstract class LocalService(ProfileFile file, ServiceLine line)
{
    private protected async Task<T> Call<T>(Func<SqliteConnection, T> work, [CallerMemberName] string call = "")
    {
        await Cross(call);
        return await file.Run(work);
    }

    private protected async Task Change(Action<SqliteConnection> change, [CallerMemberName] string call = "")
    {
        await Cross(call);
        await file.Change(change);
    }

    /// <summary>Sets aside a row that can't be read, so that the rest can be used, and tells the player about it.</summary>
    /// <param name="column">The column in which <paramref name="name"/> stands.</param>
    private protected async Task SetAside(string table, string column, string player, string name, [CallerMemberName] string call = "")
    {
        await Change(db => db.Run($"UPDATE {table} SET player = player || ' damaged ' || datetime('now') WHERE player = $0 AND {column} = $1", player, name), call);
        file.Report(ProfileFault.PartlyDamaged);
    }

    private protected Task Cross([CallerMemberName] string call = "") => line.Cross($"{GetType().Name}.{call}");
}
