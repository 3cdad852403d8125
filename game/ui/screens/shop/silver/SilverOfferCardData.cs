/*
 * Carries the inherited currency offer values to the silver card.
 */
namespace Vortane.Core.UI.Screens.Shop;

public sealed class SilverOfferCardData : CurrencyOfferCardData;
