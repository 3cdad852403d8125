namespace Vortane.Infrastructure.Services.Ads.SubServices.Cooldown;

/// <summary>Seconds of game time without an interstitial.</summary>
public sealed class AdsCooldownSettings : Asset
{
    /// <summary>From the start, and from the last one on.</summary>
    [Authored] public float cooldown = 180;

    /// <summary>After one that the player has watched for a reward.</summary>
    [Authored] public float cooldownAfterRewarded = 180;
}
