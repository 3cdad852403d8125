/*
 * Holds the time of the last ad reward and derives from it when the next one is due. Init has to
 * come first, since cooldown and reward are read from the config.
 */
namespace Vortane.Meta.Features.AdBonus;

/// <inheritdoc/>
public sealed class AdBonusModel(ITimeService timeService) : IAdBonusModel, IChangeable
{
    private AdBonusConfig _config = null!;
    private DateTime _displayTimestamp;

    public bool IsDirty { get; set; }

    /// <summary>When it was last received; the minimum if it never was.</summary>
    public DateTime DisplayTimestamp
    {
        // The callback stores a corrected time through the setter, so merely reading this property
        // can mark the model as dirty.
        get => timeService.NotAhead(_displayTimestamp, now => DisplayTimestamp = now);
        set => (_displayTimestamp, IsDirty) = (value, true);
    }

    public DateTime AvailabilityTime => DisplayTimestamp + _config.Cooldown;

    public EntityQuantity<CurrencyConfig> Reward => _config.Reward;

    /// <summary>
    /// Sets the field and not the property, so that loading does not count as a change. Without a
    /// record, the minimum date plus the cooldown is long past, and the bonus is available at once.
    /// </summary>
    public void Init(AdBonusConfig config, AdBonusEntity? entity) => (_config, _displayTimestamp) = (config, entity?.DisplayTimestamp ?? DateTime.MinValue);
}
