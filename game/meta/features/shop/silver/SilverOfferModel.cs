namespace Vortane.Meta.Features.Shop;

public interface ISilverOfferModel : IPosterOfferModel;

/// <summary>When its advertisements are used up, it sells for its price until there are new ones.</summary>
public sealed class SilverOfferModel : PosterOfferModel, ISilverOfferModel
{
    public SilverOfferModel(SilverOfferConfig config, SilverOfferEntity? entity) : base(config, entity) => UpdatePurchaseMethod();

    public void UpdatePurchaseMethod() =>
        PurchaseMethod = LimitedAdPurchase && AdPurchaseLeft == 0 ? PurchaseMethod.Currency : Config.PurchaseMethod;
}
