/*
 * Folds modifications, one at a time, into a number for each property. Apply takes the points and
 * portions so far, changes one of the two through ModifyValue and stores the result of both. The
 * outcome depends on the order of the calls, and nothing here can undo a step, so a caller that
 * removes one must clear the property and apply the rest again.
 */
namespace Vortane.Meta.Features.Inventory.Hero.Service.Properties.Repository;

/// <summary>
/// Calculates values from modifications. A property whose result is 0 is forgotten, with its portions: so a portion
/// that is applied before any points is lost.
/// </summary>
public sealed class UnitPropertyValueRepository : IReadOnlyUnitPropertyValueRepository
{
    /// <summary>
    /// Holds the points and portions that the next step needs, while the other dictionary holds the
    /// finished results. Both change together and have the same keys.
    /// </summary>
    private readonly Dictionary<UnitProperty, UnitPropertyValue> _propertyValues = [];
    private readonly Dictionary<UnitProperty, float> _values = [];

    public IReadOnlyDictionary<UnitProperty, float> Values => _values;

    /// <summary>Portions are summed separately from the points; multiplying changes only the points.</summary>
    public static UnitPropertyValue ModifyValue(UnitPropertyValue value, UnitPropertyModification modification) => modification.Measure switch
    {
        UnitPropertyMeasure.Portion => value with { Scale = ModifyProperty(value.Scale, modification.Value, modification.Operation) },
        UnitPropertyMeasure.Units => value with { Value = ModifyProperty(value.Value, modification.Value, modification.Operation) },
        _ => throw new ArgumentOutOfRangeException(nameof(UnitPropertyMeasure), modification.Measure, null),
    };

    /// <summary>
    /// Works on either part, points or portions. With 100 points, adding a portion of 0.1 twice
    /// gives a scale of 0.2 and a result of 120, not 121; Multiply 2 then makes 200 points and 240.
    /// </summary>
    public static float ModifyProperty(float propertyValue, float modificator, UnitPropertyOp operation) => operation switch
    {
        UnitPropertyOp.None => propertyValue,
        UnitPropertyOp.Set => modificator,
        UnitPropertyOp.Add => propertyValue + modificator,
        UnitPropertyOp.Multiply => propertyValue * modificator,
        _ => throw new ArgumentOutOfRangeException(nameof(UnitPropertyOp), operation, null),
    };

    /// <summary>
    /// A property that is absent or was forgotten reads as 0.
    /// </summary>
    public float GetValue(UnitProperty property) => _values.GetValueOrDefault(property);

    public UnitPropertyValue GetValueOrDefault(UnitProperty property) => _propertyValues.GetValueOrDefault(property);

    public void Apply(UnitPropertyModification modification)
    {
        var property = modification.Property;
        var next = ModifyValue(GetValueOrDefault(property), modification);
        var result = next.GetResultValue();
        // Float.Epsilon is the smallest positive float, about 1.4E-45, so this catches practically
        // only zero itself; 0.0001 is kept.
        if (MathF.Abs(result) < 8 * float.Epsilon)
        {
            // With 50 points and a portion of 0.2, Add -50 ends here, and a later Add 50 gives 50
            // instead of 60.
            Clear(property);
            return;
        }

        _propertyValues[property] = next;
        _values[property] = result;
    }

    public void Clear(UnitProperty property)
    {
        _propertyValues.Remove(property);
        _values.Remove(property);
    }

    public void Clear()
    {
        _propertyValues.Clear();
        _values.Clear();
    }
}
