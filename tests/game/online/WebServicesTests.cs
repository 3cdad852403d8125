/*
 * Runs the time and location services against scripted web answers. The test class is itself the
 * message handler: `SendAsync` looks up the requested address in `_hosts` and fails for an address
 * that has no entry. A test can therefore bring a host to life halfway through by adding one. The
 * services run inside a world whose ticks drive the repeated requests.
 */
using System.Net;
using Engine.Tests;

namespace Vortane.Tests;

/// <summary>The web requests at the start: the time, and the player's location.</summary>
public sealed class WebServicesTests : HttpMessageHandler
{
    /// <summary>
    /// Keys must match the full text of the request's address, so a bare host needs its closing
    /// slash. The values are functions so that a repeated request gets a fresh response.
    /// </summary>
    private readonly Dictionary<string, Func<HttpResponseMessage>> _hosts = [];

    [Fact]
    public async Task TimeIsThatOfTheFirstHostThatTellsOneAndStaysAsItWas()
    {
        using var world = new World(new WorldSettings { Web = new Web(this) });
        var content = new Content([new ContentTexts { ["time.json"] = """{ "type": "RemoteTimeConfig", "hosts": ["https://gone", "https://mute", "https://clock"] }""" }], typeof(RemoteTimeConfig).Assembly);
        // This host answers, but without a Date header, so it counts as telling no time. The other
        // two have no entry yet and fail.
        _hosts["https://mute/"] = () => new HttpResponseMessage();
        RemoteTimeService service = null!;
        var synced = 0;
        await world.Run(async () =>
        {
            service = new RemoteTimeService(content.LoadNow<RemoteTimeConfig>("time"), new Web(this), world);
            service.Synced += () => synced++;
            await service.InitializeAsync();
        });
        Assert.Null(service.UtcNow);

        _hosts["https://clock/"] = () => new HttpResponseMessage { Headers = { Date = new DateTimeOffset(2030, 5, 1, 12, 0, 0, TimeSpan.Zero) } };
        // It repeats the request by itself.
        for (var i = 0; i < 200 && synced == 0; i++)
        {
            // At most 200 ticks of 0.1 pass, 20 seconds of world time; the yield between them
            // gives pending continuations a turn.
            world.Tick(0.1f);
            await Task.Yield();
        }

        // Another 30 seconds of ticks must neither sync again nor move the time away from the
        // header's value.
        world.RunTicks(100, 0.3f);
        Assert.Equal(1, synced);
        Assert.Equal(new DateTime(2030, 5, 1, 12, 0, 0, DateTimeKind.Utc), service.UtcNow);
    }

    /// <summary>
    /// An empty "fs" gives no prefix, and a body that is the JSON null or no JSON at all gives
    /// neither value instead of an exception.
    /// </summary>
    [Theory]
    [InlineData("""{ "country": "DE", "ip": "1.2.3.4", "latitude": 53.5, "gdpr": true, "fs": "eu" }""", "DE", "eu")]
    [InlineData("""{ "country": "DE", "fs": "" }""", "DE", null)]
    [InlineData("null", null, null)]
    [InlineData("<html>", null, null)]
    public async Task WhereaboutsAreTakenFromAnyAnswerAndNeverLogged(string body, string? country, string? prefix)
    {
        var log = new LogRecorder();
        using var world = new World(new WorldSettings { Log = new Log(log) });
        var content = new Content(
            [new ContentTexts
            {
                ["mode.json"] = """{ "type": "NetworkMode", "geoHost": "https://where" }""",
                ["preferences.json"] = """{ "type": "Preferences", "networkMode": "mode", "configRepository": "preferences" }""",
            }],
            typeof(RemoteTimeConfig).Assembly);
        // The answer carries an error status on purpose: the body has to be read all the same.
        _hosts["https://where/geodb/api/geo"] = () => new HttpResponseMessage(HttpStatusCode.InternalServerError) { Content = new StringContent(body) };
        GeoLoadResult result = null!;
        RemoteGeoService service = null!;
        await world.Run(async () =>
        {
            service = new RemoteGeoService(content.LoadNow<Core.Preferences>("preferences"), new Web(this), LoggerFactory.CreateLogger<RemoteGeoService>());
            result = await service.Load();
        });
        Assert.Equal((country, prefix), (service.Country, result.Prefix));
        // The log was handed to the world before the service existed, so entries made while
        // loading are searched too.
        Assert.DoesNotContain(log.Entries, entry => entry.Text.Contains("1.2.3.4") || entry.Text.Contains("53.5"));
    }

    protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage call, CancellationToken token) =>
        _hosts.TryGetValue($"{call.RequestUri}", out var answer) ? Task.FromResult(answer()) : Task.FromException<HttpResponseMessage>(new HttpRequestException("Nobody there."));
}
