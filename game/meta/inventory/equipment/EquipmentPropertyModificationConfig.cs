namespace Vortane.Meta.Features.Inventory.Equipment;

/// <summary>A change that grows with the level of the item's slot.</summary>
public readonly record struct EquipmentPropertyModificationConfig(
    [field: Authored] UnitPropertyModification Property,
    [field: Authored] float LevelValueStep = 0)
{
    public bool IsValid => Property.Operation != UnitPropertyOp.None;

    public UnitPropertyModification GetLevelUnitPropertyModification(int level) =>
        IsValid ? new(Property.Operation, Property.Property, Property.Value + LevelValueStep * level, Property.Measure) : default;
}
