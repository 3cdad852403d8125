namespace Vortane.Services.Auth;

/// <summary>How a player signs in. Stored as a number.</summary>
public enum AuthType
{
    None = 0,
    AutoSelect = 1,
    Anonymous = 2,
    PlatformAccount = 3,
}
