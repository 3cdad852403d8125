/*
 * Supplies the currencies that are equipment tokens as candidates to RandomEntityCollector, which
 * finds this class by its Type.
 */
namespace Vortane.Meta.Features.Rewarding.Service.Providers;

/// <summary>The tokens of all slots.</summary>
public sealed class EquipmentTokenRewardableProvider(CurrencyService currencyService) : IRewardableProvider
{
    public RewardableType Type => RewardableType.EquipmentToken;

    public IEnumerable<IRewardable> Get() => currencyService.Configs.Values.OfType<EquipmentTokenConfig>();
}
