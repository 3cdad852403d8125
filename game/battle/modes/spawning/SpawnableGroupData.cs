namespace Vortane.Core.Features.EnemySpawn.Shared;

/// <summary>Some robots of one kind.</summary>
public sealed class SpawnableGroupData
{
    [field: Authored] public UnitConfig Spawnable { get; init; } = null!;

    [field: Authored] public int Count { get; init; } = 1;
}
