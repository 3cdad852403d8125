/*
 * Groups those tabs and their pages under the same string ids.
 */
namespace Vortane.Core.UI.Screens.Shop;

public sealed class UIBannerOfferTabGroup : TabGroup<string>;
