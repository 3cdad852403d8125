/*
 * Looks up the service for a sign-in type, without creating one per call.
 */
namespace Vortane.Services.Auth;

public interface IAuthServiceProvider
{
    IAuthService Provide(AuthType authType);
}
