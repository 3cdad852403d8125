/*
 * Asks the configured hosts in turn and takes the Date header of the first usable answer as the
 * time. InitializeAsync awaits one round of Sync; if that brings nothing, SyncLoop goes on in the
 * background, and Synced tells of a later success. AskAsync makes one request and turns a failure
 * into null, which sends Sync to the next host.
 */
using System.Globalization;

namespace Vortane.Infrastructure.Services.DateTime;

/// <summary>Learns the time from the date that web servers put on their answers, once a run.</summary>
public sealed class RemoteTimeService(RemoteTimeConfig config, Web web, World world) : IRemoteTimeService
{
    private readonly ILogger _logger = LoggerFactory.CreateLogger<RemoteTimeService>();

    public event Action? Synced;

    public System.DateTime? UtcNow { get; private set; }

    public async Task InitializeAsync()
    {
        await Sync();
        if (UtcNow is null)
            SyncLoop().Forget();
    }

    private async Task SyncLoop()
    {
        // Without a host there will never be an answer.
        while (UtcNow is null && config.Hosts.Count > 0)
        {
            // Waits before asking, because InitializeAsync has just finished a round without
            // success.
            await Wait.Seconds(config.SyncInterval);
            await Sync();
        }
    }

    private async Task Sync()
    {
        // Offline, the round ends without a request and UtcNow stays as it is, so SyncLoop tries
        // again after the interval.
        if (!world.Device.IsOnline)
            return;
        foreach (var host in config.Hosts)
        {
            var start = world.Clock.UtcNow;
            if (await AskAsync(host) is not { } time)
                continue;
            _logger.LogInfo($"Sync: host - {host}; datetime - {time:u}; response time - {(world.Clock.UtcNow - start).TotalSeconds}");
            // Set before the event is raised, so that a handler of Synced can already read it.
            UtcNow = time;
            Synced?.Invoke();
            return;
        }
    }

    /// <summary>None if the host fails or its answer has no date.</summary>
    private async Task<System.DateTime?> AskAsync(string host)
    {
        try
        {
            using var request = new HttpRequestMessage(HttpMethod.Get, host);
            // A cached answer would have an old date.
            request.Headers.TryAddWithoutValidation("Cache-Control", "max-age=0, no-cache, no-store");
            request.Headers.TryAddWithoutValidation("Pragma", "no-cache");
            var reply = await web.Send(request, TimeSpan.FromSeconds(config.RequestTimeout));
            // Thrown to reach the catch below, so that the date on an error answer is not used and
            // the next host is asked.
            if (!reply.IsSuccess)
                throw new HttpRequestException($"{host} answered with the status {(int)reply.Status}.");
            // The two styles together give UTC: a text without an offset is read as UTC, and one
            // with an offset is converted, so 12:00 +02:00 becomes 10:00.
            return System.DateTime.TryParse(
                reply.Header("Date"), CultureInfo.InvariantCulture, DateTimeStyles.AdjustToUniversal | DateTimeStyles.AssumeUniversal, out var time)
                ? time
                : null;
        }
        catch (Exception failure)
        {
            _logger.LogWarning(failure.ToString());
            return null;
        }
    }
}
