namespace Vortane.Core.Battle.Client.Activity;

internal static class WaveGates
{
    /// <summary>The gate of each spawner that a task names. Who is named twice has the first one's.</summary>
    public static IEnumerable<WaveGate> OfTargets(this IReadOnlyList<WaveGate> gates, SurviveArenaActivityConfig config)
    {
        var ids = config.Spawners.Select(spawner => spawner.Id).ToList();
        return ids.Select(id => gates[ids.IndexOf(id)]);
    }
}
