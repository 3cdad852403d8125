namespace Vortane.Meta.Features.Shop;

public static class OfferProducts
{
    /// <summary>The things of an offer as they are shown and granted.</summary>
    public static IReadOnlyList<EntityQuantity<IRewardable>> ToProducts(this IEnumerable<RewardableEntityQuantity<RewardableEntityConfig>> products) =>
        [.. products.Select(product => (EntityQuantity<IRewardable>)product)];

    /// <summary>Removes the products that don't fit on a card.</summary>
    public static void CutTo<T>(this List<T> list, int limit)
    {
        if (list.Count > limit)
            list.RemoveRange(limit, list.Count - limit);
    }
}
