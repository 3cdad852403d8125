/*
 * Builds a new service through the container on each call; AuthServiceProvider keeps the results,
 * and types other than these two throw.
 */
namespace Vortane.Infrastructure.Services.Auth;

public sealed class AuthServiceFactory(Container container) : IAuthServiceFactory
{
    public IAuthService Create(AuthType authType) => authType switch
    {
        AuthType.PlatformAccount => container.Create<PlatformAccountAuthService>(),
        AuthType.Anonymous => container.Create<AnonymousAuthService>(),
        _ => throw new ArgumentOutOfRangeException(nameof(authType), authType, null),
    };
}
