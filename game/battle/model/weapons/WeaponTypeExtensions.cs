/*
 * Turns a weapon type into readable text. None gives an empty text, and a value without an arm
 * throws, so a new type needs an arm here.
 */
namespace Vortane.Core.Battle;

public static class WeaponTypeExtensions
{
    public static string ConvertToString(this WeaponType weaponType) => weaponType switch
    {
        WeaponType.None => "",
        WeaponType.AssaultRifle => "Assault Rifle",
        WeaponType.Shotgun => "Shotgun",
        WeaponType.MachineGun => "Machine Gun",
        _ => throw new ArgumentOutOfRangeException(nameof(weaponType), weaponType, null),
    };
}
