namespace Vortane.Services.Auth;

public interface IAuthServiceFacade
{
    /// <summary>Reads who signed in last.</summary>
    Task InitializeAsync();

    /// <summary>Stores nothing: the caller does, once he knows how it ended.</summary>
    Task<AuthResult> SignInAsync(AuthType authType);

    Task SetAuthType(AuthType authType);

    AuthType AuthType { get; }
}
