/*
 * Selects which parameters BattleVibrationMediator plays; OneShot is the default, being zero.
 */
namespace Vortane.Core.Battle.Client.Vibration;

public enum VibrationType : byte
{
    OneShot = 0,
    Pattern = 1,
}
