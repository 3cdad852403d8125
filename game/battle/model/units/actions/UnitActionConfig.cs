namespace Vortane.Core.Battle;

/// <summary>A short action of a unit, during which it can do nothing else.</summary>
public sealed class UnitActionConfig : EntityConfig
{
    [field: Authored("kind")] public UnitActionTypes Type { get; init; }

    [field: Authored] public string AnimationTrigger { get; init; } = "";

    /// <summary>The metres moved forward, over seconds. The action ends with the last key.</summary>
    [field: Authored] public Curve ForwardMoveCurve { get; init; } = null!;

    [field: Authored] public float StaminaCost { get; init; }

    /// <summary>The unit takes no damage meanwhile.</summary>
    [field: Authored] public bool DamageImmunity { get; init; }

    public float Duration => ForwardMoveCurve.EndTime;

    public bool IsDeath => Type is UnitActionTypes.LowFatalDamage or UnitActionTypes.MiddleFatalDamage or UnitActionTypes.PowerFatalDamage;

    public bool IsNotFatalDamage => Type is UnitActionTypes.LowDamage or UnitActionTypes.MiddleDamage or UnitActionTypes.PowerDamage;
}
