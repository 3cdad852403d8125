/*
 * Signs in through the online accounts without a platform code and turns the outcome into an
 * AuthResult, so a failure reaches the caller as an error text and not as an exception.
 * PlatformAccountAuthService makes the same accounts call itself for its guest step.
 */
namespace Vortane.Infrastructure.Services.Auth;

/// <summary>Signs in the player of this device, or a new one where it has none.</summary>
public sealed class AnonymousAuthService(IOnlineAccounts accounts, ILogger<AnonymousAuthService> logger) : IAuthService
{
    public async Task<AuthResult> SignInAsync()
    {
        try
        {
            await accounts.SignIn();
            return AuthResult.FromResult(accounts.PlayerId);
        }
        catch (Exception failure)
        {
            return AuthResult.FromError(AuthErrors.Describe(failure));
        }
    }

    /// <summary>
    /// Returns before the session is forgotten; the outcome appears only in the log, so a caller
    /// can't tell when or whether it worked.
    /// </summary>
    public void ClearSessionToken() => ClearSessionTokenAsync().Forget();

    private async Task ClearSessionTokenAsync()
    {
        try
        {
            await accounts.ForgetSession();
            logger.LogInfo("Session Token was Cleared");
        }
        catch (AccountException failure)
        {
            logger.LogError($"Session Token Clearing Failed with {nameof(AccountException)}: Code: {failure.Code}. Message: {failure.Message}.");
        }
        catch (Exception failure)
        {
            logger.LogError($"Session Token Clearing Failed with Exception: {failure.Message}");
        }
    }
}
