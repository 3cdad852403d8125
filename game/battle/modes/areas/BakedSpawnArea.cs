/*
 * Hands out spawn points from an authored list through one of two allocators, chosen by the
 * allocation type. WhenCreated builds both over the same list and has to run before the first
 * request, because the table is empty until then.
 */
namespace Vortane.Core.Features.Spawn.Common;

/// <summary>Returns the points in the scene, in turn or at random. The turn begins with the second one.</summary>
public sealed class BakedSpawnArea : SpawnArea
{
    [Authored] private AllocationType _allocationType = AllocationType.Cycle;
    [Authored] private List<SpawnPoint> _spawnPoints = [];

    private Dictionary<AllocationType, ISpawnPointAllocator> _allocators = [];

    public enum AllocationType
    {
        Cycle = 0,
        Random = 1,
    }

    private interface ISpawnPointAllocator
    {
        SpawnPoint GetSpawnPoint();
    }

    /// <summary>
    /// The check for an empty list comes first, since the allocators rely on at least one point:
    /// the cycle takes a remainder by the count.
    /// </summary>
    public override ISpawnPoint GetSpawnPoint() => _spawnPoints.Count > 0
        ? _allocators[_allocationType].GetSpawnPoint()
        : throw new InvalidOperationException($"{this} has no spawn points.");

    protected override void WhenCreated() => _allocators = new()
    {
        [AllocationType.Cycle] = new CycleAllocator(_spawnPoints),
        [AllocationType.Random] = new RandomAllocator(_spawnPoints),
    };

    private sealed class CycleAllocator(List<SpawnPoint> spawnPoints) : ISpawnPointAllocator
    {
        private int _currentIdx;

        /// <summary>
        /// The index rises before it is used: three points come in the order 1, 2, 0, 1.
        /// </summary>
        public SpawnPoint GetSpawnPoint() => spawnPoints[++_currentIdx % spawnPoints.Count];
    }

    private sealed class RandomAllocator(List<SpawnPoint> spawnPoints) : ISpawnPointAllocator
    {
        public SpawnPoint GetSpawnPoint() => spawnPoints.GetRandom()!;
    }
}
