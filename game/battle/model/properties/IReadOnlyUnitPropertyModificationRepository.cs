namespace Vortane.Meta.Features.Inventory.Hero.Service.Properties.Repository;

/// <summary>Modifications of a unit, in their order for each property.</summary>
public interface IReadOnlyUnitPropertyModificationRepository
{
    event Action<UnitPropertyModification> Applied;
    event Action<UnitPropertyModification> Cancelled;
    event Action<UnitProperty> ClearedProperty;
    event Action Cleared;

    /// <summary>The properties with at least one modification.</summary>
    IEnumerable<UnitProperty> Properties { get; }

    IEnumerable<UnitPropertyModification> GetModifications(UnitProperty property);
}
