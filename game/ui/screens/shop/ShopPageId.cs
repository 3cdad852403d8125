/*
 * Keys the shop's tabs and pages with explicit numbers that survive reordering.
 */
namespace Vortane.Core.UI.Screens.Shop;

public enum ShopPageId : byte
{
    DailyOffers = 0,
    ArenaSets = 1,
    Cases = 2,
    DailySets = 3,
    WeeklySets = 4,
    Silver = 5,
    Gold = 6,
}
