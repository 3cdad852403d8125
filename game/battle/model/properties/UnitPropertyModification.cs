/*
 * Describes one change to one property as an immutable value: an operation, a property, a number
 * and a measure. The constructor drops the fields that an operation does not use, and the getters
 * apply the same rules again, so a value that never went through the constructor, such as the
 * default, reads consistently too. Equality compares all four stored fields, which is how a
 * repository finds the modification to cancel.
 */
namespace Vortane.Meta.Features.Inventory.Hero.Service.Properties;

/// <summary>
/// One step in calculating a property, such as "add 10 % to the range damage". Only setting and adding support
/// portions, and an empty modification changes nothing, whatever its other fields are.
/// </summary>
public readonly struct UnitPropertyModification : IEquatable<UnitPropertyModification>
{
    [Authored] private readonly UnitPropertyOp _operation;
    [Authored] private readonly UnitProperty _property;
    [Authored] private readonly float _value;
    [Authored] private readonly UnitPropertyMeasure _measure;

    public UnitPropertyModification(UnitPropertyOp operation, UnitProperty property, float value, UnitPropertyMeasure measure = UnitPropertyMeasure.Units)
    {
        _operation = operation;
        // An empty modification keeps the default fields, so all those made here are equal,
        // whatever property and value were passed.
        if (operation != UnitPropertyOp.None)
            (_property, _value) = (property, value);
        // Multiplying drops the measure: Multiply 2 with Portion is stored as Multiply 2 in Units
        // and so doubles the points.
        if (operation is UnitPropertyOp.Set or UnitPropertyOp.Add)
            _measure = measure;
    }

    public UnitPropertyOp Operation => _operation;

    public UnitProperty Property => _operation == UnitPropertyOp.None ? UnitProperty.Health : _property;

    /// <summary>
    /// Reports 0 for an empty modification even if the field holds another number.
    /// </summary>
    public float Value => _operation == UnitPropertyOp.None ? 0 : _value;

    public UnitPropertyMeasure Measure => _operation is UnitPropertyOp.Set or UnitPropertyOp.Add ? _measure : UnitPropertyMeasure.Units;

    public string ValueSuffix => Measure switch
    {
        UnitPropertyMeasure.Units => Property.ToSuffix(),
        UnitPropertyMeasure.Portion => $"{Property.ToSuffix()} portion",
        _ => throw new ArgumentOutOfRangeException(nameof(Measure), Measure, null),
    };

    public static bool operator ==(UnitPropertyModification left, UnitPropertyModification right) => left.Equals(right);

    public static bool operator !=(UnitPropertyModification left, UnitPropertyModification right) => !left.Equals(right);

    /// <summary>
    /// The numbers must match exactly, without tolerance. Float.Equals also treats NaN as equal to
    /// NaN, which the == operator would not.
    /// </summary>
    public bool Equals(UnitPropertyModification other) =>
        _operation == other._operation && _property == other._property && _value.Equals(other._value) && _measure == other._measure;

    public override bool Equals(object? obj) => obj is UnitPropertyModification other && Equals(other);

    public override int GetHashCode() => HashCode.Combine(_operation, _property, _value, _measure);

    public override string ToString() => $"{Operation} {Value} {Property} {Measure}";
}
