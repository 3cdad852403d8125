namespace Vortane.Services.Auth;

/// <summary>The result of signing in: the player's identifier or the reason why there is none.</summary>
public readonly record struct AuthResult(bool IsSuccess, string? PlayerId, string? ErrorMessage)
{
    public static AuthResult FromResult(string? playerId) => new(true, playerId, null);

    public static AuthResult FromError(string error) => new(false, null, error);
}
