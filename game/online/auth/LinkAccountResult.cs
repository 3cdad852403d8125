namespace Vortane.Infrastructure.Services.Auth;

/// <summary>What came of tying the player to a platform account.</summary>
public enum LinkAccountResult
{
    Success = 0,

    /// <summary>The account belongs to another player.</summary>
    AlreadyLinked = 1,
    Failed = 2,
}
