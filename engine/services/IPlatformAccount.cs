namespace Engine;

/// <summary>The player's account with the shop or phone that the game came from.</summary>
public interface IPlatformAccount
{
    /// <summary>Lets the player sign in there if necessary, and returns the result.</summary>
    Task<PlatformSignIn> Authenticate();

    /// <summary>A code by which <see cref="IOnlineAccounts"/> recognises the account, good for one call; "" if none is to be had.</summary>
    Task<string> RequestCode();
}

public enum PlatformSignIn
{
    Success,
    Canceled,
    Failed,
}
