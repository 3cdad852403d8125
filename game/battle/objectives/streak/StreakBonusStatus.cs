/*
 * Names the stages of a bonus: None until Init, then Active until it is collected or expires.
 */
namespace Vortane.Core.Battle;

public enum StreakBonusStatus : byte
{
    None = 0,
    Active = 1,
    Collected = 2,
    /// <summary>
    /// Can also follow Collected, when the lifetime ends.
    /// </summary>
    Expired = 3,
}
