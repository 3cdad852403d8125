namespace Engine;

/// <summary>The sign-in service recognised the player and refuses.</summary>
public sealed class AccountException(int code, string message) : ServiceException(code, message)
{
    /// <summary>The platform account belongs to another player.</summary>
    public const int AlreadyLinked = 409;
}
