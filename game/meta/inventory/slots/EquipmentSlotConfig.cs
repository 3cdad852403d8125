namespace Vortane.Meta.Features.Inventory.Slot;

/// <summary>What upgrading the slot of one type costs.</summary>
public sealed class EquipmentSlotConfig : Asset, INormalised
{
    [field: Authored("slot")] public EquipmentType Type { get; init; }

    /// <summary>One entry for each level from 0 on, where the slot begins.</summary>
    [field: Authored] public EquipmentSlotUpgradeConfig[] Upgrades { get; init; } = [];

    void INormalised.Normalise(string address)
    {
        for (var i = 0; i < Upgrades.Length; i++)
            Upgrades[i].Level = i;
    }
}
