namespace Vortane.Infrastructure.Services.Ads;

/// <summary>The result of showing an advertisement.</summary>
public sealed class AdShowResult
{
    /// <summary>Whether the reward was earned, or the interstitial was watched.</summary>
    public bool Success { get; set; }

    public string? Error { get; set; }
}
