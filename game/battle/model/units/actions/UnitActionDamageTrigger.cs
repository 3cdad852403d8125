namespace Vortane.Core.Battle;

/// <summary>Makes the target of a hit react, such as by staggering.</summary>
public sealed class UnitActionDamageTrigger : Asset
{
    [field: Authored] public UnitActionTriggerTypes TriggerType { get; init; }

    [field: Authored] public UnitActionTypes ActionType { get; init; }

    public bool IsDamage => TriggerType == UnitActionTriggerTypes.Damage;

    public bool IsCriticalDamage => TriggerType == UnitActionTriggerTypes.CriticalDamage;

    public bool IsFatalDamage => TriggerType == UnitActionTriggerTypes.FatalDamage;
}
