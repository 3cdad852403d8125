/*
 * Adds an amount to a currency in a single call. The count is final here, since
 * RewardCollectorService has already run CurrencyConverter on it.
 */
namespace Vortane.Meta.Features.Rewarding.Service.Collectors;

public sealed class CurrencyCollector(CurrencyService currencyService) : IRewardCollector
{
    public EntityKind Kind => EntityKind.Currency;

    public IReadOnlyList<EntityQuantity<IRewardable>> Collect(IRewardable rewardable, int count)
    {
        // Checked before Add, so an unknown id throws with nothing granted.
        if (!currencyService.Configs.ContainsKey(rewardable.Id))
            throw new ArgumentException($"There is no currency '{rewardable.Id}' that could be granted.", nameof(rewardable));
        currencyService.Add(rewardable.Id, count);
        return [new(rewardable, count)];
    }
}
