/*
 * Stores the time of the last ad reward as a bare date under one key and wraps it in an entity on
 * reading.
 */
namespace Vortane.Meta.Features.AdBonus;

/// <summary>The stored record.</summary>
public readonly record struct AdBonusEntity(DateTime DisplayTimestamp);

public sealed class AdBonusDataProvider(IOnlineData data)
{
    public const string DataKey = "AdBonusDisplayTimestamp";

    /// <summary>
    /// Read as a nullable date, so that a missing or damaged record gives null and not the minimum
    /// date.
    /// </summary>
    public async Task<AdBonusEntity?> GetAsync() => await data.LoadOrSetAsideAsync<DateTime?>(DataKey) is { } moment ? new AdBonusEntity(moment) : null;

    public Task SetAsync(AdBonusEntity entity) => data.SaveAsync(DataKey, entity.DisplayTimestamp);
}
