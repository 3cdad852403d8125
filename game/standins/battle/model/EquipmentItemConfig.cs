/*
 * Gives every kind of gear one authored slot type, read-only to code.
 */
namespace Vortane.Core;

public class EquipmentItemConfig : ScriptableConfig
{
    [Authored("slot")] private EquipmentType _type;

    public EquipmentType Type => _type;
}

public sealed class RangeWeaponConfig : EquipmentItemConfig;
