namespace Vortane.Meta.Features.Shop;

public interface IDailyOfferModel : IOfferModel
{
    EntityQuantity<IRewardable> Product { get; }

    IPrice Price { get; }

    DiscountData Discount { get; }

    /// <summary>Whether it was bought in this period.</summary>
    bool IsPurchased { get; }
}

public sealed class DailyOfferModel(string id, OfferProductConfig product) : OfferModel(id), IDailyOfferModel
{
    public EntityQuantity<IRewardable> Product { get; private set; } = product.Entity;

    public IPrice Price { get; private set; } = product.Price;

    public DiscountData Discount { get; private set; } = product.Discount;

    public bool IsPurchased { get; set; }

    /// <summary>The identifiers of the products that it has already shown.</summary>
    public HashSet<string> PreviousProducts { get; init; } = [];

    /// <summary>Shows another product, which can be bought again.</summary>
    public void Change(OfferProductConfig product) => (Product, Price, Discount, IsPurchased) = (product.Entity, product.Price, product.Discount, false);
}
