/*
 * Run-time state of one set. Products, flag and payment method are taken from the config once, and
 * only the number of purchases left changes later.
 */
namespace Vortane.Meta.Features.Shop;

public interface ISetOfferModel : IOfferModel
{
    IReadOnlyList<EntityQuantity<IRewardable>> Products { get; }

    FlagData Benefit { get; }

    PurchaseMethod PurchaseMethod { get; }

    /// <summary>In this period.</summary>
    int PurchaseLeft { get; }
}

public sealed class SetOfferModel(SetOfferConfig config, SetOfferEntity? entity) : OfferModel(config.Id), ISetOfferModel
{
    public IReadOnlyList<EntityQuantity<IRewardable>> Products { get; } = config.Products.ToProducts();

    public FlagData Benefit { get; } = config.Benefit;

    public PurchaseMethod PurchaseMethod { get; } = config.PurchaseMethod;

    /// <summary>
    /// A saved 0 stays 0; the full limit applies only when the set has no saved entry.
    /// </summary>
    public int PurchaseLeft { get; set; } = entity?.PurchaseLeft ?? config.PurchaseLimit;

    public int PurchaseLimit { get; } = config.PurchaseLimit;
}
