/*
 * Decides between the hero, a class token and nothing, before RewardCollectorService picks a
 * collector. That choice goes by the Kind of the returned entity, so a token is granted by the
 * collector for its own kind and not by HeroCollector.
 */
namespace Vortane.Meta.Features.Rewarding.Service.Converters;

/// <summary>Players own each hero only once. Getting a hero again gives a token of its class instead.</summary>
public sealed class HeroConverter(HeroService heroService, CurrencyService currencyService) : IRewardConverter
{
    private readonly ILogger _logger = LoggerFactory.CreateLogger<HeroConverter>();

    public EntityKind Kind => EntityKind.Hero;

    public EntityQuantity<IRewardable> Convert(IRewardable rewardable, int count)
    {
        var hero = heroService.Configs[rewardable.Id];
        if (!heroService.GetAll().Any(owned => owned.Config.Id == hero.Id))
            return new(rewardable);
        if (currencyService.Configs.Values.OfType<HeroClassTokenConfig>().FirstOrDefault(token => token.Class == hero.Class) is { } classToken)
            return new(classToken);
        _logger.LogError($"The player has the hero '{hero.Id}' already, and there is no token of the class {hero.Class} to give instead. Add one to the currencies.");
        // The quantity 0 lets the reward pass through HeroCollector without granting anything,
        // instead of failing the whole call.
        return new(rewardable, 0);
    }
}
