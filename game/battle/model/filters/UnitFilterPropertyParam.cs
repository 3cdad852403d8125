namespace Vortane.Core.Battle.Shared;

/// <summary>A state that a unit must or must not be in. Anything that is no unit is in none.</summary>
public sealed class UnitFilterPropertyParam
{
    public enum PropertyType
    {
        IsDead = 0,
        IsCaptured = 1,
        IsDodging = 2,
    }

    [Flags]
    public enum ConditionType
    {
        True = 1,
        False = 2,
    }

    [field: Authored] public PropertyType Property { get; set; }

    /// <summary>Both flags together accept either.</summary>
    [field: Authored] public ConditionType Condition { get; set; }

    public static ConditionType DetectConditionType(bool value) => value ? ConditionType.True : ConditionType.False;

    public bool IsMatching(object? target) => (Condition & DetectConditionType(target is UnitNetwork unit && IsTrueFor(unit))) != 0;

    public UnitFilterPropertyParam Copy() => new() { Property = Property, Condition = Condition };

    private bool IsTrueFor(UnitNetwork unit) => Property switch
    {
        PropertyType.IsDead => unit.UnitNetworkState.IsDead,
        PropertyType.IsCaptured => unit.UnitNetworkState.IsCaptured,
        PropertyType.IsDodging => unit.CurrentUnitActionType == UnitActionTypes.Dodge,
        _ => throw new ArgumentOutOfRangeException(nameof(PropertyType), Property, null),
    };
}
