/*
 * Supplies the clock and the logger, so that the handler needs only a host id.
 */
namespace Vortane.Core.Network.Server;

public sealed class OldUnitMineDestroyerFactory(SimulationTime simulationTime, ILogger<OldUnitMineDestroyer> logger)
{
    public OldUnitMineDestroyer Create(uint hostId)
    {
        logger.LogInfo($"Created handler for host {hostId}");
        return new(hostId, simulationTime, logger);
    }
}
