namespace Vortane.Core.Battle.Client.Activity;

internal static class WaveGates
{
    /// <summary>
    /// The gate of each spawner that a task lists. A spawner that is listed twice gets the gate of its first entry.
    /// </summary>
    public static IEnumerable<WaveGate> OfTargets(this IReadOnlyList<WaveGate> gates, SurviveArenaActivityConfig config)
    {
        var ids = config.Spawners.Select(spawner => spawner.Id).ToList();
        return ids.Select(id => gates[ids.IndexOf(id)]);
    }
}
