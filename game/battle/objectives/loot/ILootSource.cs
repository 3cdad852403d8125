namespace Vortane.Core;

/// <summary>Something that drops loot for every player when it dies.</summary>
public interface ILootSource : INetworkIdentifiable
{
    Transform Transform { get; }
    float SpawnRadius { get; }

    /// <summary>Null if it drops nothing.</summary>
    RewardSourceConfig? Rewards { get; }
}
