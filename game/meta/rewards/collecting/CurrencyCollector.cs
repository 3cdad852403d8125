namespace Vortane.Meta.Features.Rewarding.Service.Collectors;

public sealed class CurrencyCollector(CurrencyService currencyService) : IRewardCollector
{
    public EntityKind Kind => EntityKind.Currency;

    public IReadOnlyList<EntityQuantity<IRewardable>> Collect(IRewardable rewardable, int count)
    {
        currencyService.Add(rewardable.Id, count);
        return [new(rewardable, count)];
    }
}
