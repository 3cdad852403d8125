/*
 * Follows a sign-in with a platform account through success, refusal, missing codes and failed
 * linking. A fake platform hands out numbered codes, and `OneTimeCodes` stands between the sign-in
 * service and the local accounts to reject a code used twice. The service therefore has to request
 * a new code for each step. The second test adds the facade on top and checks that broken saved
 * data and a failing platform end in a result.
 */
namespace Vortane.Tests;

public sealed class PlatformSignInTests : IDisposable
{
    private readonly World _world = new();
    private readonly LocalAccounts _accounts;
    private readonly Platform _platform = new();

    public PlatformSignInTests()
    {
        _world.Container.Install(new LocalServices(ProfileFile.InMemory()));
        _accounts = _world.Container.Resolve<LocalAccounts>();
    }

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// The number is that of codes requested, the empty one included. A first start needs one, a
    /// guest whose account already has a player two, and a guest who gets linked three. For a
    /// failing row the expected text is part of the error message.
    /// </summary>
    [Theory]
    [InlineData("first start", "new player", 1)]
    [InlineData("guest, account without a player", "guest", 3)]
    [InlineData("guest, account with a player", "owner", 2)]
    [InlineData("platform refuses", "Canceled", 0)]
    [InlineData("no first code", "Empty auth code", 1)]
    [InlineData("no second code", "Empty auth code", 2)]
    [InlineData("no third code", "Empty auth code", 3)]
    [InlineData("linking fails", "Link account failed", 3)]
    [InlineData("account linked meanwhile", "Account already linked", 3)]
    public async Task EndsAsItShould(string what, string expected, int codes)
    {
        string? owner = null;
        if (what == "guest, account with a player")
        {
            // Creates the player under the name that the platform's codes lead to, then drops the
            // session so that the guest below is somebody else.
            await _accounts.SignIn("owner", mayCreate: true);
            owner = _accounts.PlayerId;
            await _accounts.ForgetSession();
        }

        // The three rows left out end at the first code or before it, so they need no guest.
        if (what != "first start" && what != "platform refuses" && what != "no first code")
            await _accounts.SignIn();
        // Must be read before the platform sign-in, which may change the current player.
        var guest = _accounts.PlayerId;
        _platform.Answer = what == "platform refuses" ? PlatformSignIn.Canceled : PlatformSignIn.Success;
        // With one code left the first request gets "owner 1" and the second an empty text, as 2
        // exceeds 1. Nine is more than any row asks for.
        _platform.CodesLeft = what switch { "no first code" => 0, "no second code" => 1, "no third code" => 2, _ => 9 };
        // Only linking is made to fail; signing in keeps working, so these rows still get as far
        // as the third code.
        _world.Container.Resolve<ServiceLine>().FailureOf = call => call != "LocalAccounts.Link" ? null
            : what == "linking fails" ? new IOException("The line is dead.")
            : what == "account linked meanwhile" ? new AccountException(AccountException.AlreadyLinked, "")
            : null;

        AuthResult result = default;
        await _world.Run(async () => result = await new PlatformAccountAuthService(_platform, new OneTimeCodes(_accounts)).SignInAsync());

        Assert.Equal(codes, _platform.Asked);
        Assert.Equal(expected is "new player" or "guest" or "owner", result.IsSuccess);
        if (result.IsSuccess)
            Assert.Equal(expected switch { "guest" => guest, "owner" => owner, _ => _accounts.PlayerId }, result.PlayerId);
        else
            Assert.Contains(expected, result.ErrorMessage);
        // A guest whose account was refused can play on as a guest.
        if (what is "linking fails" or "account linked meanwhile")
            Assert.True(_accounts.PlayerId is null && await _accounts.HasSession());
    }

    [Fact]
    public async Task WhateverTheServicesDoTheFacadeGivesAResult()
    {
        var accounts = _world.Container.Resolve<IOnlineAccounts>();
        _platform.Failure = new IOException("The platform is gone.");
        var device = new TestDevice();
        AuthResult result = default;
        await _world.Run(async () =>
        {
            var facade = new AuthServiceFacade(new Only(new PlatformAccountAuthService(_platform, accounts)), new PreferencesLocalDataProvider(_world), device, LoggerFactory.CreateLogger<AuthServiceFacade>());
            // The damaged text has to be saved before initialization, which must then fall back to
            // automatic selection and no player.
            _world.Saved.Set("AuthData", "{ damaged");
            await facade.InitializeAsync();
            Assert.Equal((AuthType.AutoSelect, null), (facade.AuthType, facade.PlayerId));
            result = await facade.SignInAsync(AuthType.PlatformAccount);
        });
        // The platform's exception has to come back as the message of a result, not be thrown at
        // the caller.
        Assert.Contains("The platform is gone.", result.ErrorMessage);
    }

    private sealed class Platform : IPlatformAccount
    {
        public PlatformSignIn Answer { get; set; }
        public Exception? Failure { get; set; }
        public int CodesLeft { get; set; } = 9;
        public int Asked { get; private set; }

        public Task<PlatformSignIn> Authenticate() => Failure is null ? Task.FromResult(Answer) : Task.FromException<PlatformSignIn>(Failure);

        /// <summary>
        /// The request is counted before the comparison, so an empty answer counts as asked too.
        /// </summary>
        public Task<string> RequestCode() => Task.FromResult(++Asked > CodesLeft ? "" : $"owner {Asked}");
    }

    /// <summary>Accepts each code of the account only once.</summary>
    private sealed class OneTimeCodes(IOnlineAccounts accounts) : IOnlineAccounts
    {
        private readonly HashSet<string> _used = [];

        public string? PlayerId => accounts.PlayerId;

        public Task<bool> HasSession() => accounts.HasSession();

        public Task SignIn() => accounts.SignIn();

        public Task SignIn(string code, bool mayCreate) => accounts.SignIn(Use(code), mayCreate);

        public Task Link(string code) => accounts.Link(Use(code));

        public void SignOut() => accounts.SignOut();

        public Task ForgetSession() => accounts.ForgetSession();

        public Task<string> GetName() => accounts.GetName();

        public Task<string> SetName(string name) => accounts.SetName(name);

        /// <summary>
        /// `Add` returns false for a code seen before. A code is spent even if the call it was
        /// meant for then fails. What is passed on is the account name, "owner" from "owner 2", so
        /// different codes lead to the same account.
        /// </summary>
        private string Use(string code) => _used.Add(code) ? code.Split(' ')[0] : throw new InvalidOperationException($"The code '{code}' was used before.");
    }

    private sealed class Only(IAuthService service) : IAuthServiceProvider
    {
        /// <summary>
        /// Gives the same service for every type, so the facade's choice of type plays no part
        /// here.
        /// </summary>
        public IAuthService Provide(AuthType authType) => service;
    }
}
