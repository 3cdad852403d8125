namespace Vortane.Meta.Features.AdBonus;

public interface IAdBonusModel
{
    /// <summary>When the bonus is available again.</summary>
    DateTime AvailabilityTime { get; }

    EntityQuantity<CurrencyConfig> Reward { get; }
}
