namespace Vortane.Core.Battle.Shared;

/// <summary>A state that a unit has to be in, or must not.</summary>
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

    [field: Authored] public ConditionType Condition { get; set; }
}
