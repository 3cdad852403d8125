namespace Vortane.Meta.Features.Rewarding.Service;

/// <summary>
/// The only way to grant something to the player. It is granted when the call returns; the result tells what the reward
/// was converted to.
/// </summary>
public sealed class RewardCollectorService(RewardConverterService converterService, IReadOnlyList<IRewardCollector> collectors)
{
    private readonly Dictionary<EntityKind, IRewardCollector> _collectors = collectors.ToDictionary(collector => collector.Kind);

    public IReadOnlyList<EntityQuantity<IRewardable>> Collect(IRewardable rewardable, int count)
    {
        var converted = converterService.Convert(rewardable, count);
        return _collectors.TryGetValue(converted.Entity.Kind, out var collector)
            ? collector.Collect(converted.Entity, converted.Quantity)
            : throw new InvalidOperationException($"Reward collector for '{converted.Entity.Kind}' not found");
    }

    public IReadOnlyList<EntityQuantity<IRewardable>> Collect(IRewardableCount rewardableCount) => Collect(rewardableCount, rewardableCount.Count);

    public IReadOnlyList<EntityQuantity<IRewardable>> Collect(EntityQuantity<IRewardable> rewardable) => Collect(rewardable.Entity, rewardable.Quantity);
}
