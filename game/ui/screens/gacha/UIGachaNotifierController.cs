/*
 * Tells the badge whether there is a draw worth visiting, from the player's currency and the
 * prizes still uncollected. Type chooses between a look at all gachas and at SpecificConfig only.
 * Both are read anew at each query, so UIGachaTab can set them after injection.
 */
namespace Vortane.Core.UI.Screens.Gacha;

/// <summary>A badge for a draw that the player can pay and that has something new to give.</summary>
public sealed class UIGachaNotifierController : UIConditionalNotifierController
{
    private GachaService _gachaService = null!;
    private CurrencyService _currencyService = null!;

    public enum NotifierType
    {
        All = 0,
        Specific = 1,
    }

    [field: Authored("watches")] public NotifierType Type { get; set; }

    /// <summary>Only for this gacha.</summary>
    [field: Authored] public GachaConfig? SpecificConfig { get; set; }

    protected override bool HasNews => Type switch
    {
        NotifierType.All => CheckAll(),
        NotifierType.Specific => CheckSpecific(),
        _ => throw new ArgumentOutOfRangeException(nameof(Type)),
    };

    [Inject]
    public void Constructor(TickableJobService tickService, GachaService gachaService, CurrencyService currencyService)
    {
        Constructor(tickService);
        (_gachaService, _currencyService) = (gachaService, currencyService);
    }

    public bool CheckAll() => _gachaService.Configs.Any(config => _currencyService.HasEnough(config.Price)) && HasUncollectedRewards();

    /// <summary>
    /// Without a SpecificConfig, or with one whose id the service doesn't list, there is no news.
    /// The cheap checks come before the search through the prizes.
    /// </summary>
    public bool CheckSpecific() =>
        SpecificConfig is { } specific
        && _gachaService.Configs.Any(config => config.Id == specific.Id)
        && _currencyService.HasEnough(specific.Price)
        && HasUncollectedRewards(specific);

    public bool HasUncollectedRewards() => _gachaService.Configs.Any(HasUncollectedRewards);

    /// <summary>
    /// Looks only at the roster that the service names as current for this gacha. With entries 0, 1
    /// and 2 of which 0 and 1 are collected, entry 2 makes it true; with all three collected it is
    /// false.
    /// </summary>
    public bool HasUncollectedRewards(GachaConfig gachaConfig) =>
        gachaConfig.RewardRosters[_gachaService.GetRewardRosterIndex(gachaConfig.Id)].Weights.Any(entry => !_gachaService.IsRewardCollected(gachaConfig.Id, entry.Index));
}
