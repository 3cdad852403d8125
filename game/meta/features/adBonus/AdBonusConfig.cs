namespace Vortane.Meta.Features.AdBonus;

/// <summary>What watching an advertisement in the menu gives, and how often.</summary>
public sealed class AdBonusConfig : Asset
{
    [field: Authored] public TimeSpan Cooldown { get; init; } = TimeSpan.FromHours(4);

    [field: Authored] public EntityQuantity<CurrencyConfig> Reward { get; init; } = null!;
}
