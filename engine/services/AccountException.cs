namespace Engine;

/// <summary>The sign-in service knows who is meant and says no.</summary>
public sealed class AccountException(int code, string message) : ServiceException(code, message)
{
    /// <summary>The platform account belongs to another player.</summary>
    public const int AlreadyLinked = 409;
}
