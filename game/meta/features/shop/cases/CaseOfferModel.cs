/*
 * Holds the state of one case. Only FreeDrawUseTimestamp and TotalDrawsCount are stored;
 * CaseOffersService works out the free draw and the guarantee from them, and must do so again
 * after changing either.
 */
namespace Vortane.Meta.Features.Shop;

public interface ICaseOfferModel : IOfferModel
{
    CaseType Type { get; }

    /// <summary>None for a case that is never free.</summary>
    FreeDrawData? FreeDraw { get; }

    /// <summary>
    /// Null when the case has no guarantee.
    /// </summary>
    RarityGuaranteeData? RarityGuarantee { get; }

    IPrice Price { get; }

    IPrice KeysPrice { get; }

    int MultiDrawsWithKeysCount { get; }

    long MultiDrawsKeysPriceCount { get; }
}

public sealed class CaseOfferModel(CaseOfferConfig config) : OfferModel(config.Id), ICaseOfferModel
{
    public CaseOfferConfig Config { get; } = config;

    public CaseType Type { get; } = config.Type;

    public FreeDrawData? FreeDraw { get; set; }

    public RarityGuaranteeData? RarityGuarantee { get; set; }

    public IPrice Price { get; } = config.Price;

    public IPrice KeysPrice { get; } = config.KeysPrice;

    /// <summary>The minimum if there was none.</summary>
    public DateTime FreeDrawUseTimestamp { get; set; }

    /// <summary>Including free draws.</summary>
    public int TotalDrawsCount { get; set; }

    public int MultiDrawsWithKeysCount { get; } = config.MultiDrawsWithKeysCount;

    /// <summary>
    /// The keys for a whole series: with a price of 2 keys and 10 draws, 20 keys are needed.
    /// </summary>
    public long MultiDrawsKeysPriceCount => KeysPrice.Count * MultiDrawsWithKeysCount;
}
