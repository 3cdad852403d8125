namespace Vortane.Infrastructure.Services.DGSServices;

/// <summary>Plays the mission that the command line names with "-mission", else the first one, and expects nobody in particular.</summary>
public sealed class CmdLineServerAllocationService(IDevice device, IConfigRepository configs) : IServerAllocationService
{
    public Task<IAllocationData?> AwaitAllocationAsync()
    {
        var missions = configs.GetByType<IMissionConfig>();
        var wanted = device.Option("-mission");
        if (wanted is null)
            return Allocate(missions.Values.First());
        return missions.TryGetValue(wanted, out var mission)
            ? Allocate(mission)
            : throw new ArgumentException($"There is no mission '{wanted}'. Known ones: {string.Join(", ", missions.Keys)}.");
    }

    private static Task<IAllocationData?> Allocate(IMissionConfig mission) => Task.FromResult<IAllocationData?>(new ServerAllocationData(mission, []));
}
