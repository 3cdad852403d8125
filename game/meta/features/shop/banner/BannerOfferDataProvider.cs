/*
 * Keeps a single flag under a key of its own.
 */
namespace Vortane.Meta.Features.Shop;

/// <summary>Whether the player has had it.</summary>
public sealed class BannerOfferDataProvider(IOnlineData data)
{
    /// <summary>
    /// Stored purchases are found by this key, so changing it would offer the gift again to players
    /// who had it.
    /// </summary>
    public const string DataKey = "BannerOfferPurchased";

    /// <summary>
    /// Null means that nothing is stored, while a stored false still gives an entity.
    /// </summary>
    public async Task<BannerOfferEntity?> GetAsync() => await data.LoadOrSetAsideAsync<bool?>(DataKey) is { } purchased ? new BannerOfferEntity(purchased) : null;

    public Task SetAsync(BannerOfferEntity entity) => data.SaveAsync(DataKey, entity.Purchased);
}

public readonly record struct BannerOfferEntity(bool Purchased);
