/*
 * Loads and saves the progress of all gachas as one dictionary under a single key. The gacha's id
 * is the dictionary key, so two entities with the same id make UpdateAsync throw.
 */
namespace Vortane.Meta.Features.Gacha;

public sealed class GachaRepository(IOnlineData data)
{
    public const string DataKey = "Gacha";

    public async Task<IEnumerable<GachaEntity>> GetAllAsync()
    {
        var gachas = await data.LoadOrSetAsideAsync<Dictionary<string, GachaEntityData>>(DataKey) ?? [];
        // A record without collected rewards yields an empty dictionary.
        return gachas.Select(gacha => new GachaEntity(gacha.Key, gacha.Value.RewardRosterIndex, gacha.Value.CollectedRewards ?? []));
    }

    /// <summary>Replaces all earlier records.</summary>
    public Task UpdateAsync(IEnumerable<GachaEntity> entities) => data.SaveAsync(
        DataKey, entities.ToDictionary(gacha => gacha.Id, gacha => new GachaEntityData { RewardRosterIndex = gacha.RewardRosterIndex, CollectedRewards = gacha.CollectedRewards }));
}
