using System.Text.Json.Serialization;

namespace Vortane.Infrastructure.Services.Geo;

/// <summary>The answer of the service, of which only the country and the prefix are used.</summary>
public sealed class GeoData
{
    [JsonPropertyName("country")] public string? Country;
    [JsonPropertyName("city")] public string? City;
    [JsonPropertyName("ip")] public string? Ip;
    [JsonPropertyName("latitude")] public float Latitude;
    [JsonPropertyName("longitude")] public float Longitude;
    [JsonPropertyName("tier")] public int Tier;
    [JsonPropertyName("gdpr")] public bool Gdpr;

    /// <summary>The prefix of the content servers.</summary>
    [JsonPropertyName("fs")] public string? Fs;
}
