/*
 * Classifies bots in a single byte; a default value reads as None.
 */
namespace Vortane.Core.Battle;

public enum BattleBotType : byte
{
    None = 0,
    Melee = 1,
    Range = 2,
    Elite = 3,
    Boss = 4,
}
