/*
 * Load sends one GET to the configured host and turns the JSON answer into a GeoLoadResult with
 * the content server prefix. RequestGeo does the work and lets exceptions out; Load logs them as
 * warnings and returns an empty result, so a caller sees a failure only as a null Prefix. Country
 * is kept on the service and is not part of what Load returns.
 */
namespace Vortane.Infrastructure.Services.Geo;

/// <summary>Asks a web service once a run. Does nothing if the settings name none.</summary>
public sealed class RemoteGeoService(Preferences preferences, Web web, ILogger<RemoteGeoService> logger) : IGeoService
{
    private const string GeoPath = "/geodb/api/geo";
    private static readonly TimeSpan LongestCall = TimeSpan.FromSeconds(5);

    /// <summary>Of the last answer that could be read.</summary>
    public string? Country { get; private set; }

    public async Task<GeoLoadResult> Load()
    {
        if (preferences.NetworkMode.GeoHost == "")
            return new GeoLoadResult();
        try
        {
            // Awaited here instead of handing on the task, so that a failure inside RequestGeo
            // reaches the catch below.
            return await RequestGeo(preferences.NetworkMode.GeoHost + GeoPath);
        }
        catch (Exception failure)
        {
            logger.LogWarning("Failed to get Geo data");
            logger.LogException(failure, LogLevel.Warning);
            return new GeoLoadResult();
        }
    }

    private async Task<GeoLoadResult> RequestGeo(string url)
    {
        var result = new GeoLoadResult();
        logger.LogInfo($"Requesting Geo data from '{url}'");
        using var request = new HttpRequestMessage(HttpMethod.Get, url);
        var reply = await web.Send(request, LongestCall);
        if (Json.Read<GeoData>(reply.Text) is not { } data)
        {
            logger.LogWarning("Failed to parse Geo data");
            return result;
        }

        // Not the whole answer: it contains the player's address and location.
        logger.LogInfo($"Received geo data: country '{data.Country}'");
        Country = data.Country;
        // An answer without a prefix still sets Country, but leaves Prefix null.
        if (!string.IsNullOrEmpty(data.Fs))
        {
            logger.LogInfo($"Setting content server prefix to '{data.Fs}'");
            result.Prefix = data.Fs;
        }

        return result;
    }
}
