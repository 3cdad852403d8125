/*
 * Binds the generic currency card to silver data, adding nothing.
 */
namespace Vortane.Core.UI.Screens.Shop;

public sealed class UISilverOfferCard : UICurrencyOfferCard<SilverOfferCardData>;
