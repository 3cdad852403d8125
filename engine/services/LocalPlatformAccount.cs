namespace Engine;

/// <summary>The owner of this profile, who is always signed in. A test lets it end otherwise.</summary>
public sealed class LocalPlatformAccount : IPlatformAccount
{
    public PlatformSignIn Answer { get; set; }

    public string Code { get; set; } = "owner";

    public Task<PlatformSignIn> Authenticate() => Task.FromResult(Answer);

    public Task<string> RequestCode() => Task.FromResult(Code);
}
