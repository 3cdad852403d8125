namespace Vortane.Services.Auth;

/// <summary>Which player signed in last on this device, and how.</summary>
public sealed class AuthData
{
    public string? PlayerId { get; set; }
    public AuthType AuthType { get; set; }

    public override string ToString() => $"{nameof(PlayerId)}: {PlayerId}, {nameof(AuthType)}: {AuthType}";
}
