/*
 * Coordinates signing in and owns the stored record of the last player and sign-in type.
 * InitializeAsync loads the record, and the two setters change it in memory and write it back
 * whole. SignInAsync only reports a result, so the caller has to pass the identifier and type to
 * the setters for them to be remembered. Other services read the player's identifier from here.
 */
namespace Vortane.Infrastructure.Services.Auth;

/// <summary>Signs the player in and remembers their identifier and the way they chose.</summary>
public sealed class AuthServiceFacade(
    IAuthServiceProvider authServiceProvider, ILocalDataProvider localData, IDevice device, ILogger<AuthServiceFacade> logger)
    : IAuthServiceFacade, IPlayerIdStorage, IPlayerIdStorageInternal
{
    private const string DataPrefsKeyName = "AuthData";

    private AuthData? _data;

    /// <summary>
    /// Before the record is loaded, this gives AutoSelect and PlayerId gives null.
    /// </summary>
    public AuthType AuthType => _data?.AuthType ?? AuthType.AutoSelect;

    public string? PlayerId => _data?.PlayerId;

    public Task InitializeAsync()
    {
        logger.LogInfo("Initializing...");
        // A damaged record is logged by the store and reads as none.
        _data = localData.Get<AuthData>(DataPrefsKeyName) ?? new AuthData { AuthType = AuthType.AutoSelect };
        logger.LogInfo("Initialized");
        return Task.CompletedTask;
    }

    /// <summary>
    /// Takes Anonymous or PlatformAccount only: the provider has no service for other types, and
    /// its lookup runs outside the guarded call, so they throw instead of giving an error result.
    /// Offline, it returns an error before any lookup.
    /// </summary>
    public async Task<AuthResult> SignInAsync(AuthType authType)
    {
        if (!device.IsOnline)
            return AuthResult.FromError("No internet connection.");
        logger.LogInfo($"Sign in: {authType}");
        var result = await TrySignInAsync(authServiceProvider.Provide(authType));
        if (result.IsSuccess)
        {
            logger.LogInfo("Sign in completed.");
            logger.LogInfo($"Player id - {result.PlayerId}.");
        }
        else
        {
            logger.LogInfo($"Sign in failed. Error message: {result.ErrorMessage}");
        }

        return result;
    }

    public Task SetAuthType(AuthType authType)
    {
        logger.LogInfo($"Set auth type: {authType}");
        return Store(data => data.AuthType = authType);
    }

    public Task SetPlayerId(string? id)
    {
        logger.LogInfo($"Set player id: {id}");
        return Store(data => data.PlayerId = id);
    }

    private static async Task<AuthResult> TrySignInAsync(IAuthService service)
    {
        try
        {
            return await service.SignInAsync();
        }
        catch (Exception failure)
        {
            // Handled like every other failed sign-in.
            return AuthResult.FromError(AuthErrors.Describe(failure));
        }
    }

    /// <summary>
    /// Creates the record if nothing has loaded it yet, so a setter also works before
    /// InitializeAsync, but then it writes a new record over the stored one.
    /// </summary>
    private Task Store(Action<AuthData> change)
    {
        _data ??= new AuthData { AuthType = AuthType.AutoSelect };
        change(_data);
        localData.Set(DataPrefsKeyName, _data);
        return Task.CompletedTask;
    }
}
