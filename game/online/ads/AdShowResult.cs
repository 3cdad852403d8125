namespace Vortane.Infrastructure.Services.Ads;

/// <summary>What came of showing an advertisement.</summary>
public sealed class AdShowResult
{
    /// <summary>The reward is earned, or the interstitial was seen.</summary>
    public bool Success { get; set; }

    public string? Error { get; set; }
}
