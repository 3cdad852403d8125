/*
 * Tells solo missions from multiplayer ones.
 */
namespace Vortane.Core;

public enum MissionType
{
    /// <summary>
    /// Starts at 1, so default(MissionType) equals neither member.
    /// </summary>
    Singleplayer = 1,
    Multiplayer = 2,
}
