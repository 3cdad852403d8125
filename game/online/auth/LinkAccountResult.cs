namespace Vortane.Infrastructure.Services.Auth;

/// <summary>The result of connecting the player with a platform account.</summary>
public enum LinkAccountResult
{
    Success = 0,

    /// <summary>The account belongs to another player.</summary>
    AlreadyLinked = 1,
    Failed = 2,
}
