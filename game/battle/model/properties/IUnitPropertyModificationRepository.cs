namespace Vortane.Meta.Features.Inventory.Hero.Service.Properties.Repository;

/// <summary>What one source, such as the equipment, changes in a unit.</summary>
public interface IUnitPropertyModificationRepository
{
    void Clear();

    void Clear(UnitProperty property);

    void Apply(UnitPropertyModification modification);

    /// <summary>Removes the last equal one, if there is any.</summary>
    void Cancel(UnitPropertyModification modification);
}
