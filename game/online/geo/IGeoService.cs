namespace Vortane.Infrastructure.Services.Geo;

/// <summary>Finds out where the device is. There is a result even after a failure.</summary>
public interface IGeoService
{
    Task<GeoLoadResult> Load();
}

public sealed class GeoLoadResult
{
    /// <summary>Names the content servers near the player; none when the location is unknown.</summary>
    public string? Prefix { get; set; }
}
