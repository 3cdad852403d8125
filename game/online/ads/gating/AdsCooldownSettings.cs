namespace Vortane.Infrastructure.Services.Ads.SubServices.Cooldown;

/// <summary>Seconds of game time without an interstitial.</summary>
public sealed class AdsCooldownSettings : Asset
{
    /// <summary>After the start, and after each interstitial.</summary>
    [Authored] public float cooldown = 180;

    /// <summary>After one that the player has watched for a reward.</summary>
    [Authored] public float cooldownAfterRewarded = 180;
}
