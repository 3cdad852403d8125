/*
 * Keeps a player id and a sign-in type in one local entry, and signs in without asking any server.
 * Reads go through Data, which falls back to an empty id and AutoSelect when nothing is stored.
 * Signing in only returns an id; the caller has to pass it to SetPlayerId for it to last.
 */
namespace Vortane.Core;

public enum AuthType
{
    None = 0,
    AutoSelect = 1,
    Anonymous = 2,
    PlatformAccount = 3,
}

public readonly record struct AuthResult(bool IsSuccess, string PlayerId, string ErrorMessage);

public interface IAuthServiceFacade
{
    AuthType AuthType { get; }
    Task InitializeAsync();
    Task SetAuthType(AuthType authType);
    Task<AuthResult> SignInAsync(AuthType authType);
}

public interface IPlayerIdStorage
{
    string PlayerId { get; }
}

public interface IPlayerIdStorageInternal : IPlayerIdStorage
{
    Task SetPlayerId(string id);
}

/// <summary>Knows one player on this machine, whichever way he signs in.</summary>
public sealed class AuthServiceFacade(ILocalDataProvider localData, ILogger<AuthServiceFacade> logger) : IAuthServiceFacade, IPlayerIdStorageInternal
{
    private const string Key = "AuthData";

    private AuthData Data
    {
        // The fallback is not written back, so storage stays empty until a setter runs.
        get => localData.Contains(Key) && localData.Get<AuthData>(Key) is { } data ? data : new AuthData { AuthType = AuthType.AutoSelect };
        set => localData.Set(Key, value);
    }

    public AuthType AuthType => Data.AuthType;

    public string PlayerId => Data.PlayerId;

    public Task InitializeAsync() => Task.CompletedTask;

    public Task SetAuthType(AuthType authType)
    {
        // The whole entry is replaced, so the stored id must be carried over; SetPlayerId does the
        // same for the type.
        Data = new AuthData { PlayerId = PlayerId, AuthType = authType };
        logger.LogInfo($"Set auth type: {authType}");
        return Task.CompletedTask;
    }

    public Task SetPlayerId(string id)
    {
        Data = new AuthData { PlayerId = id, AuthType = AuthType };
        logger.LogInfo($"Set player id: {id}");
        return Task.CompletedTask;
    }

    public Task<AuthResult> SignInAsync(AuthType authType)
    {
        // Being offline is reported as a failed result, not as an exception.
        if (!World.Current.Device.IsOnline)
            return Task.FromResult(new AuthResult(false, "", "No internet connection."));
        // A stored id is used again. Otherwise a new one of 32 hex digits is made, and a different
        // one each time until one is stored.
        var id = PlayerId.Length > 0 ? PlayerId : Guid.NewGuid().ToString("N");
        return Task.FromResult(new AuthResult(true, id, ""));
    }

    private sealed class AuthData
    {
        public string PlayerId { get; set; } = "";
        public AuthType AuthType { get; set; }
    }
}
