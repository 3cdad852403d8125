namespace Vortane.Core;

/// <summary>Leaves loot for every player when it dies.</summary>
public interface ILootSource : INetworkIdentifiable
{
    Transform Transform { get; }
    float SpawnRadius { get; }

    /// <summary>None: it leaves nothing.</summary>
    RewardSourceConfig? Rewards { get; }
}
