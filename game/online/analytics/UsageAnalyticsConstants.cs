using System.Reflection;

namespace Vortane.Infrastructure.Services.Analytics.Usage;

/// <summary>The settings for activating the usage analytics service.</summary>
public static class UsageAnalyticsConstants
{
    /// <summary>Seconds.</summary>
    public const int SessionTimeout = 300;

    public const bool RevenueAutoTrackingEnabled = true;
    public const bool LocationTracking = false;
    public const bool FirstActivationAsUpdate = false;
    public const bool CrashReporting = true;

    /// <summary>Set by the build property UsageAnalyticsApiKey; empty without it.</summary>
    public static string ApiKey => typeof(UsageAnalyticsConstants).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>()
        .FirstOrDefault(data => data.Key == "UsageAnalyticsApiKey")?.Value ?? "";
}
