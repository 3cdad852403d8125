/*
 * Names the kinds of weapon; None is what an unset config has.
 */
namespace Vortane.Core.Battle;

public enum WeaponType
{
    None = 0,
    AssaultRifle = 1,
    Shotgun = 2,
    MachineGun = 3,
}
