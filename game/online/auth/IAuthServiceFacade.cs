namespace Vortane.Services.Auth;

public interface IAuthServiceFacade
{
    /// <summary>Reads which player signed in last.</summary>
    Task InitializeAsync();

    /// <summary>Stores nothing: the caller does that when it knows the result.</summary>
    Task<AuthResult> SignInAsync(AuthType authType);

    Task SetAuthType(AuthType authType);

    AuthType AuthType { get; }
}
