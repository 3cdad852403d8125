namespace Vortane.Meta.Features.Inventory.Hero.Service.Properties.Repository;

/// <summary>The values that result from all modifications.</summary>
public interface IReadOnlyUnitPropertyValueRepository
{
    IReadOnlyDictionary<UnitProperty, float> Values { get; }

    /// <summary>0 for a property that has none.</summary>
    float GetValue(UnitProperty property);
}
