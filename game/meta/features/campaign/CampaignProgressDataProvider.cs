/*
 * Reads and writes the campaign position under one key. The entity is a struct, so a missing or
 * damaged record reads as mission 0 with no waves passed.
 */
namespace Vortane.Meta.Features.Campaign;

public sealed class CampaignProgressDataProvider(IOnlineData data)
{
    public const string DataKey = "CampaignProgress";

    /// <summary>The beginning for a new player.</summary>
    public Task<CampaignProgressEntity> GetAsync() => data.LoadOrSetAsideAsync<CampaignProgressEntity>(DataKey);

    public Task SetAsync(CampaignProgressEntity entity) => data.SaveAsync(DataKey, entity);
}
