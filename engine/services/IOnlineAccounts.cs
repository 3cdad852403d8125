namespace Engine;

/// <summary>Issues players' identifiers. The device remembers the last player that signed in.</summary>
public interface IOnlineAccounts
{
    /// <summary>Who is signed in now.</summary>
    string? PlayerId { get; }

    /// <summary>Whether a player is remembered on this device, signed in or not.</summary>
    Task<bool> HasSession();

    /// <summary>Signs the remembered player in again, or a new one.</summary>
    Task SignIn();

    /// <summary>Signs in the player of a platform account, by a code of <see cref="IPlatformAccount"/>.</summary>
    Task SignIn(string code, bool mayCreate);

    /// <summary>Ties the platform account to the player who is signed in; refused where it belongs to another.</summary>
    Task Link(string code);

    /// <summary>The player stays remembered.</summary>
    void SignOut();

    Task ForgetSession();

    /// <summary>The player's name, followed by "#" and digits that distinguish players with the same name.</summary>
    Task<string> GetName();

    /// <summary>Gives the name as it is kept, see <see cref="GetName"/>.</summary>
    Task<string> SetName(string name);
}
