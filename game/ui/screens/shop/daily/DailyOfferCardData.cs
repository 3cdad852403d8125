namespace Vortane.Core.UI.Screens.Shop;

public sealed class DailyOfferCardData : OfferCardData
{
    public string ProductNameTerm { get; init; } = "";
    public RewardCardData ProductData { get; init; } = null!;
    public IPrice Price { get; init; } = null!;
    public DiscountData Discount { get; init; }

    /// <summary>One, or none once it has been bought.</summary>
    public int PurchasesLeft { get; init; }
}
