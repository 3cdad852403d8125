/*
 * Gives tabs string ids, so that a variant's id fits.
 */
namespace Vortane.Core.UI.Screens.Shop;

public sealed class UIBannerOfferTab : Tab<string>;
