/*
 * Holds the authored values of one status effect and checks them in Normalise. Type selects which
 * optional values have to be present, and Target whether a radius is needed; a gap ends in an
 * exception. UnitEffectParams reads the values by the same Type and hands on the nested configs as
 * they are.
 */
namespace Vortane.Core.Battle;

/// <summary>A temporary status of a unit, such as burning. Its type decides which of the fields are used.</summary>
public sealed class UnitEffectConfig : EntityConfig, INormalised
{
    [field: Authored("kind")] public UnitEffectTypes Type { get; init; }

    /// <summary>Helpful: a dodging unit takes only such effects.</summary>
    [field: Authored] public bool IsBuff { get; init; }

    [field: Authored] public UnitEffectTarget Target { get; init; }

    /// <summary>
    /// Has to be above 0 for the three targets that work in a radius; for others it is not checked.
    /// </summary>
    [field: Authored] public float Radius { get; init; }

    [field: Authored] public UnitViewVFX? ViewVFX { get; init; }

    /// <summary>Seconds.</summary>
    [field: Authored] public float Duration { get; init; }

    /// <summary>
    /// Must not be 0 for the four multiplier types, whose neutral value is 1.
    /// </summary>
    [field: Authored] public float Value { get; init; }

    /// <summary>Damage in points, not as a share of all health.</summary>
    [field: Authored] public bool IsAbsoluteValue { get; init; }

    /// <summary>Seconds between two ticks of damage.</summary>
    [field: Authored] public float Interval { get; init; }

    [field: Authored] public DamageType DamageType { get; init; } = DamageType.Fire;

    [field: Authored] public DamageZonesConfig? DamageZones { get; init; }

    [field: Authored("hpAutoRecovery")] public HpAutoRecoveryConfig? HpAutoRecoveryConfig { get; init; }

    [field: Authored("energyAutoRecovery")] public EnergyAutoRecoveryConfig? EnergyAutoRecoveryConfig { get; init; }

    [field: Authored("staminaAutoRecovery")] public StaminaAutoRecoveryConfig? StaminaAutoRecoveryConfig { get; init; }

    [field: Authored] public BulletAreaData? BulletAreaData { get; init; }

    /// <summary>The effects that the unit's bullets give to what they hit.</summary>
    [field: Authored] public UnitEffectConfig[] Effects { get; init; } = [];

    void INormalised.Normalise(string address)
    {
        // The first arm that fits wins, so one problem is named at a time, and the type's own
        // needs come before the target's. An InflictDamage effect with an interval of 0 and a
        // radius target with radius 0 reports only the interval; once that is 0.5, it reports the
        // radius.
        var missing = Type switch
        {
            UnitEffectTypes.MoveSpeedMultiplier or UnitEffectTypes.AttackMultiplier or UnitEffectTypes.AttackCooldownMultiplier
                or UnitEffectTypes.EnergyAccumulationMultiplier when Value == 0 => "a value: a multiplier of 0 stops the unit",
            UnitEffectTypes.DamageZone when DamageZones is null => "damageZones",
            UnitEffectTypes.HpAutoRecovery when HpAutoRecoveryConfig is null => "hpAutoRecovery",
            UnitEffectTypes.EnergyAutoRecovery when EnergyAutoRecoveryConfig is null => "energyAutoRecovery",
            UnitEffectTypes.StaminaAutoRecovery when StaminaAutoRecoveryConfig is null => "staminaAutoRecovery",
            UnitEffectTypes.InflictDamage when Interval <= 0 => "an interval above 0",
            UnitEffectTypes.BulletArea when BulletAreaData is null => "bulletAreaData",
            _ when !Enum.IsDefined(Type) => "a kind",
            _ when !Enum.IsDefined(Target) => "a target",
            _ when Target is UnitEffectTarget.EnemiesInRadius or UnitEffectTarget.FriendsInRadius or UnitEffectTarget.SelfAndFriendsInRadius && Radius <= 0 =>
                "a radius",
            _ => null,
        };
        // The text completes a sentence, such as "needs a radius."
        if (missing is not null)
            throw new InvalidOperationException($"needs {missing}.");
    }
}
