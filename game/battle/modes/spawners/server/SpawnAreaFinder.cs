namespace Vortane.Core.Features.BotSpawn.Obsolete.Server;

public sealed class SpawnAreaFinder(World world)
{
    /// <param name="isCustom">Only areas that are open to all callers.</param>
    public BotSpawnArea? FindNearestOnCurrentArena(Vector3 nearestPosition, bool isCustom) => world.Scenes.All<BotSpawnArea>()
        .Where(area => !isCustom || area.AvailableForCustomSpawner)
        .MinBy(area => Vector3.DistanceSquared(area.Center, nearestPosition));
}
