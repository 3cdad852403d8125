namespace Vortane.Infrastructure.Services.Auth;

/// <summary>
/// Signs in with the player's account at the platform. A player who was a guest on this device keeps the guest's
/// progress: an account without a player is connected to the guest.
/// </summary>
public sealed class PlatformAccountAuthService(IPlatformAccount platform, IOnlineAccounts accounts) : IAuthService
{
    private const string EmptyAuthCode = "Empty auth code";

    private readonly ILogger _logger = LoggerFactory.CreateLogger<PlatformAccountAuthService>();

    public async Task<AuthResult> SignInAsync()
    {
        var status = await platform.Authenticate();
        if (status != PlatformSignIn.Success)
            return AuthResult.FromError($"The platform account did not sign in. Status: {status}");
        // Each code can be used for one call. If the device has a session, this one only proves that codes are available.
        var code = await platform.RequestCode();
        if (string.IsNullOrEmpty(code))
            return AuthResult.FromError(EmptyAuthCode);
        if (await accounts.HasSession())
            return await SignInOrLinkAsync();
        return await TrySignIn(code, mayCreate: true) ? Success() : AuthResult.FromError("Signing in with the platform account failed");
    }

    public void ClearSessionToken()
    {
    }

    private async Task<AuthResult> SignInOrLinkAsync()
    {
        var code = await platform.RequestCode();
        if (string.IsNullOrEmpty(code))
            return AuthResult.FromError(EmptyAuthCode);
        if (await TrySignIn(code, mayCreate: false))
            return Success();
        if (!await TrySignInAnonymouslyAsync())
            return AuthResult.FromError("Failed to sign in anonymous account");
        code = await platform.RequestCode();
        if (string.IsNullOrEmpty(code))
            return AuthResult.FromError(EmptyAuthCode);
        var linked = await TryLinkWithPlatformAccountAsync(code);
        if (linked == LinkAccountResult.Success)
            return Success();
        // The guest stays stored on the device.
        accounts.SignOut();
        return AuthResult.FromError(linked == LinkAccountResult.AlreadyLinked ? "Account already linked" : "Link account failed");
    }

    private AuthResult Success() => AuthResult.FromResult(accounts.PlayerId);

    private async Task<bool> TrySignIn(string code, bool mayCreate)
    {
        try
        {
            await accounts.SignIn(code, mayCreate);
            return true;
        }
        catch (Exception)
        {
            // A normal answer: the account has no player yet. Any other problem shows in the next step.
            return false;
        }
    }

    private async Task<bool> TrySignInAnonymouslyAsync()
    {
        try
        {
            accounts.SignOut();
            await accounts.SignIn();
            return true;
        }
        catch (Exception failure)
        {
            _logger.LogInfo(AuthErrors.Describe(failure));
            return false;
        }
    }

    private async Task<LinkAccountResult> TryLinkWithPlatformAccountAsync(string code)
    {
        try
        {
            await accounts.Link(code);
            return LinkAccountResult.Success;
        }
        catch (AccountException failure) when (failure.Code == AccountException.AlreadyLinked)
        {
            return LinkAccountResult.AlreadyLinked;
        }
        catch (Exception)
        {
            return LinkAccountResult.Failed;
        }
    }
}
