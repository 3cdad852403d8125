namespace Vortane.Infrastructure.Services.Geo;

/// <summary>For developers who need an answer without a server. It is not bound anywhere.</summary>
public sealed class MockGeoService : IGeoService
{
    public required ILogger<MockGeoService> Logger { get; set; }

    public Task<GeoLoadResult> Load()
    {
        Logger.LogInfo("Faking GeoService query");
        return Task.FromResult(new GeoLoadResult { Prefix = "fs" });
    }
}
