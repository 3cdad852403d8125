namespace Vortane.Meta.Features.AdBonus;

public interface IAdBonusModel
{
    /// <summary>From then on the bonus can be had.</summary>
    DateTime AvailabilityTime { get; }

    EntityQuantity<CurrencyConfig> Reward { get; }
}
