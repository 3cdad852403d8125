namespace Vortane.Core.UI.Screens.Shop;

public static class OfferProductCards
{
    /// <summary>
    /// Creates the card of a product in an offer. It shows the amount, also for equipment, and can't be pressed by
    /// itself.
    /// </summary>
    public static RewardCardData CreateOfferProduct(this RewardCardDataFactory factory, EntityQuantity<IRewardable> product)
    {
        var data = factory.Create(product);
        data.Interactable = false;
        // A single item needs no number.
        data.Count = product.Quantity > 1 || data.Count is not null ? product.Quantity : null;
        return data;
    }

    /// <summary>Fills as many cards as there are products, and hides the rest.</summary>
    public static void ShowProducts(this IReadOnlyList<UIGenericCard> cards, IReadOnlyList<RewardCardData> products)
    {
        for (var i = 0; i < cards.Count; i++)
        {
            cards[i].SceneObject.Active = i < products.Count;
            if (i < products.Count)
                cards[i].SetData(products[i]);
        }
    }
}
