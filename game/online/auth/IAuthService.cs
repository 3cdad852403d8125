namespace Vortane.Services.Auth;

/// <summary>One way to sign in.</summary>
public interface IAuthService
{
    Task<AuthResult> SignInAsync();

    /// <summary>Makes the device forget its player.</summary>
    void ClearSessionToken();
}
