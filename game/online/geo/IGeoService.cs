namespace Vortane.Infrastructure.Services.Geo;

/// <summary>Finds out where the device is. Whatever goes wrong, there is a result.</summary>
public interface IGeoService
{
    Task<GeoLoadResult> Load();
}

public sealed class GeoLoadResult
{
    /// <summary>Names the content servers near the player; none where nobody told.</summary>
    public string? Prefix { get; set; }
}
