/*
 * Turns a random reward into concrete ones: the config found by the reward's id names a type, and
 * the provider of that type lists the candidates. All draws are made and counted first, and then
 * each distinct item is granted through RewardCollectorService, which applies its converter and
 * collector.
 */
namespace Vortane.Meta.Features.Rewarding.Service.Collectors;

/// <summary>Draws each item separately and grants it.</summary>
public sealed class RandomEntityCollector(
    Container container, IRandom random, Lazy<RewardCollectorService> collectorService, IReadOnlyList<IRewardableProvider> providers) : IRewardCollector
{
    /// <summary>
    /// Two providers of the same type make ToDictionary throw on construction.
    /// </summary>
    private readonly Dictionary<RewardableType, IRewardableProvider> _providers = providers.ToDictionary(provider => provider.Type);

    /// <summary>Resolved at its first use, because the configuration may not be loaded before.</summary>
    private readonly Lazy<IConfigCollection<RandomEntityConfig>> _configs = new(() => container.Resolve<IConfigCollection<RandomEntityConfig>>());

    public EntityKind Kind => EntityKind.Random;

    public IReadOnlyList<EntityQuantity<IRewardable>> Collect(IRewardable rewardable, int count)
    {
        if (!_configs.Value.TryGet(rewardable.Id, out var config))
            throw new InvalidOperationException($"Doesn't exist random entity config {rewardable.Id}");
        if (!_providers.TryGetValue(config.Type, out var provider))
            throw new InvalidOperationException($"Reward provider for '{config.Type}' not found");
        // Copied to an array so that an index means the same candidate in every draw.
        var candidates = provider.Get().ToArray();
        if (candidates.Length == 0)
            throw new InvalidOperationException($"There is nothing to draw '{config.Id}' from.");
        // Keyed by candidate index, in the order of first drawing: the draws 2, 0, 2 give
        // candidate 2 twice, then candidate 0 once.
        var drawn = new OrderedDictionary<int, EntityQuantity<IRewardable>>();
        for (var i = 0; i < count; i++)
        {
            var index = random.Range(0, candidates.Length);
            drawn.TryAdd(index, new(candidates[index], 0));
            drawn[index].Quantity++;
        }

        foreach (var reward in drawn.Values)
            collectorService.Value.Collect(reward);
        return [.. drawn.Values];
    }
}
