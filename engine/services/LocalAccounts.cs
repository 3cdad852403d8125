/*
 * Keeps the players as rows in the profile's database and tracks two separate states: PlayerId,
 * held in memory, says who is signed in, while the remembered column is stored in the file. Both
 * SignIn methods find or create a row, flag it as remembered and only then set PlayerId. Link,
 * GetName and SetName start from SignedIn, as the data and inventory services do, and it throws
 * while PlayerId is null.
 */
using System.Globalization;
using Microsoft.Data.Sqlite;

namespace Engine;

/// <summary>Players of this profile. The code of a platform account is the account's name.</summary>
public sealed class LocalAccounts(ProfileFile file, ServiceLine line, World world) : LocalService(file, line), IOnlineAccounts
{
    private const int LongestName = 50;

    public string? PlayerId { get; private set; }

    public Task<bool> HasSession() => Call(db => Remembered(db) is not null);

    /// <summary>
    /// PlayerId is assigned after the call has completed, so a failed sign-in leaves the earlier
    /// value in place.
    /// </summary>
    public async Task SignIn() => PlayerId = await Call(db => Remember(db, Remembered(db) ?? Create(db, null)));

    public async Task SignIn(string code, bool mayCreate) => PlayerId = await Call(db =>
    {
        var player = OwnerOf(db, code);
        if (player is null && !mayCreate)
            throw new AccountException(ServiceException.NotFound, $"The platform account {code} has no player yet.");
        return Remember(db, player ?? Create(db, code));
    });

    public async Task Link(string code)
    {
        // Read before the wait, so that signing out meanwhile doesn't change which player is
        // linked.
        var player = SignedIn;
        await Call(db =>
        {
            // Linking an account again to the player who already owns it passes, so a repeated
            // call succeeds.
            if (OwnerOf(db, code) is { } owner && owner != player)
                throw new AccountException(AccountException.AlreadyLinked, $"The platform account {code} belongs to another player.");
            return db.Run("UPDATE players SET account = $1 WHERE id = $0", player, code);
        });
    }

    public void SignOut() => PlayerId = null;

    /// <summary>
    /// Leaves PlayerId as it is. A SignIn without a code right after this creates a new player.
    /// </summary>
    public Task ForgetSession() => Call(db => db.Run("UPDATE players SET remembered = 0"));

    public async Task<string> GetName()
    {
        // Until players choose a name, they have a default one in their language.
        var (player, anybody) = (SignedIn, world.Texts.Translate("Player"));
        return await Call(db => Tagged(player, db.Read("SELECT name FROM players WHERE id = $0", player) as string ?? anybody));
    }

    public async Task<string> SetName(string name)
    {
        var player = SignedIn;
        await Change(db =>
        {
            if (string.IsNullOrWhiteSpace(name) || name.Length > LongestName || name.Any(char.IsControl))
                throw new ServiceException(ServiceException.Refused, $"A name has 1 to {LongestName} letters, all of them visible.");
            db.Run("UPDATE players SET name = $1 WHERE id = $0", player, name);
        });
        return Tagged(player, name);
    }

    internal string SignedIn => PlayerId ?? throw new ServiceException(ServiceException.NotSignedIn, "Nobody is signed in. Sign a player in first.");

    private static string? Remembered(SqliteConnection db) => db.Read("SELECT id FROM players WHERE remembered") as string;

    private static string? OwnerOf(SqliteConnection db, string account) => db.Read("SELECT id FROM players WHERE account = $0", account) as string;

    private static string Create(SqliteConnection db, string? account)
    {
        var player = Guid.NewGuid().ToString("N");
        db.Run("INSERT INTO players (id, account) VALUES ($0, $1)", player, account);
        return player;
    }

    private static string Remember(SqliteConnection db, string player)
    {
        // There is no WHERE, so the update sets this player's flag and clears all others.
        // Remembered relies on there being at most one.
        db.Run("UPDATE players SET remembered = (id = $0)", player);
        return player;
    }

    /// <summary>
    /// The digits come from the first four hex digits of the identifier, so they stay the same when
    /// the name changes: ffff is 65535 and gives #5535, 000c gives #0012. Two players can get the
    /// same digits.
    /// </summary>
    private static string Tagged(string player, string name) =>
        $"{name}#{int.Parse(player.AsSpan(0, 4), NumberStyles.HexNumber) % 10000:0000}";
}
