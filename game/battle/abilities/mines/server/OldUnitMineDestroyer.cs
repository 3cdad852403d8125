namespace Vortane.Core.Network.Server;

/// <summary>Removes all mines of one unit except the last ones that it planted together.</summary>
public sealed class OldUnitMineDestroyer(uint hostId, SimulationTime simulationTime, ILogger<OldUnitMineDestroyer> logger) : IDisposable
{
    /// <summary>The longest time in seconds between two mines that count as planted together.</summary>
    public const float ExpiryTime = 1;

    private readonly Dictionary<IMine, float> _plantTimes = [];

    public void Add(IMine mine)
    {
        _plantTimes[mine] = simulationTime.Time;
        logger.LogInfo($"Added mine {mine.Identity?.NetId} of host {hostId}");
        DestroyOldMines();
    }

    public void Remove(IMine mine)
    {
        _plantTimes.Remove(mine);
        logger.LogInfo($"Removed mine {mine.Identity?.NetId} of host {hostId}");
    }

    /// <summary>Forgets the mines without removing them from the battle.</summary>
    public void RemoveAllMines()
    {
        foreach (var mine in _plantTimes.Keys.ToArray())
            Remove(mine);
    }

    public void Dispose() => RemoveAllMines();

    private void DestroyOldMines()
    {
        foreach (var mine in _plantTimes.Keys.Where(IsOld).ToArray())
        {
            logger.LogInfo($"Destroyed as old mine {mine.Identity?.NetId} of host {hostId}");
            mine.Destroy();
            Remove(mine);
        }
    }

    private bool IsOld(IMine mine) => simulationTime.Time - _plantTimes[mine] > ExpiryTime;
}
