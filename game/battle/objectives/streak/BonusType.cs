/*
 * Tells the kinds of streak bonus apart; the value is authored in StreakBonusConfig.
 */
namespace Vortane.Core.Battle;

public enum BonusType
{
    InfiniteAmmo = 0,
}
