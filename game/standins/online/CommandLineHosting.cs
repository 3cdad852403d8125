/*
 * Lets one object answer for the server's port, its allocation and its status queries. The port
 * and mission come from the device's options, so an allocation is ready at once and its player
 * list is empty. Querying does nothing; the mission and player number are merely kept.
 */
namespace Vortane.Core;

public interface IServerConfigurationProvider
{
    int Port { get; }
}

public sealed record AllocationData(IMissionConfig Mission, IReadOnlyList<MatchPlayer> Players);

public interface IServerAllocationService
{
    Task<AllocationData> AwaitAllocationAsync();
}

public interface IServerDataQueryService
{
    IMissionConfig? CurrentMission { set; }
    int CurrentPlayersNumber { set; }
    Task StartQueryingAsync();
    void StopQuerying();
}

/// <summary>Takes its port and its mission from the command line, "-port" and "-mission"; it expects nobody in particular.</summary>
public sealed class CommandLineHosting(IDevice device, IConfigRepository configs) : IServerConfigurationProvider, IServerAllocationService, IServerDataQueryService
{
    /// <summary>
    /// A missing or unreadable option gives 7777; "-port 9000" gives 9000.
    /// </summary>
    public int Port => int.TryParse(device.Option("-port"), out var port) ? port : 7777;

    public IMissionConfig? CurrentMission { get; set; }

    public int CurrentPlayersNumber { get; set; }

    public Task<AllocationData> AwaitAllocationAsync()
    {
        var missions = configs.GetByType<IMissionConfig>();
        var wanted = device.Option("-mission");
        // Without the option the first known mission is taken, which throws if there are none.
        if (wanted is null)
            return Task.FromResult(new AllocationData(missions.Values.First(), []));
        // A misspelt name stops the start with a list of the known ones, rather than silently
        // running another mission.
        return missions.TryGetValue(wanted, out var mission)
            ? Task.FromResult(new AllocationData(mission, []))
            : throw new ArgumentException($"There is no mission '{wanted}'. Known ones: {string.Join(", ", missions.Keys)}.");
    }

    public Task StartQueryingAsync() => Task.CompletedTask;

    public void StopQuerying() { }
}
