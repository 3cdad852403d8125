namespace Vortane.Infrastructure.Services.Auth;

/// <summary>Keeps one service for each way to sign in.</summary>
public sealed class AuthServiceProvider(IAuthServiceFactory authServiceFactory) : IAuthServiceProvider
{
    private readonly IReadOnlyDictionary<AuthType, IAuthService> _servicesMap = new[] { AuthType.Anonymous, AuthType.PlatformAccount }
        .ToDictionary(type => type, authServiceFactory.Create);

    public IAuthService Provide(AuthType authType) => _servicesMap[authType];
}
