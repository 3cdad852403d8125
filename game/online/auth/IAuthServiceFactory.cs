namespace Vortane.Services.Auth;

public interface IAuthServiceFactory
{
    IAuthService Create(AuthType authType);
}
