/*
 * Builds the handler of a trap, reading the respawn and capture services from the roster at each
 * call.
 */
namespace Vortane.Core.Network.Server;

public sealed class TrapHandlerFactory(ILogger<TrapHandler> logger, IServiceRoster serviceRoster, IReadOnlyObjectCollection<uint, UnitNetwork> units)
{
    public TrapHandler Create(ITrap trap) => new(trap, logger, serviceRoster.RespawnUnitService, serviceRoster.CaptureUnitService, units);
}
