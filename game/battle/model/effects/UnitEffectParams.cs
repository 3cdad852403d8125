/*
 * Folds a unit's list of effects into one set of values that other code can read. Recalculate is
 * the way in: it returns all values to neutral, applies the states in list order and then raises
 * Changed. Nothing is carried over from one calculation to the next, so an effect missing from the
 * list stops counting without having to be undone.
 */
namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>The combined result of all status effects of a unit. Of two of the same kind the later one counts.</summary>
public sealed class UnitEffectParams
{
    /// <summary>
    /// Without this the multipliers would start at 0, not at the neutral 1.
    /// </summary>
    public UnitEffectParams() => Reset();

    /// <summary>They have been calculated again.</summary>
    public event Action? Changed;

    public bool PiercingBullets { get; private set; }
    public bool DisableEnergyAccumulation { get; private set; }
    public bool IgnoreEnemyDamageZone { get; private set; }
    public bool InfiniteAmmo { get; private set; }
    public float MoveSpeedMultiplier { get; private set; }
    public float AttackMultiplier { get; private set; }
    public float AttackCooldownMultiplier { get; private set; }
    public float EnergyAccumulationMultiplier { get; private set; }

    /// <summary>The target that the unit has to attack.</summary>
    public IAimTarget? AgroTarget { get; private set; }

    public DamageZonesConfig? DamageZonesConfig { get; private set; }
    public HpAutoRecoveryConfig? HpAutoRecoveryConfig { get; private set; }
    public EnergyAutoRecoveryConfig? EnergyAutoRecoveryConfig { get; private set; }
    public StaminaAutoRecoveryConfig? StaminaAutoRecoveryConfig { get; private set; }

    /// <summary>The effects that the unit's bullets give to what they hit.</summary>
    public UnitEffectConfig[]? BulletHitEffects { get; private set; }

    /// <summary>
    /// Takes the whole list, not only what is new. With speed multipliers 0.5 and then 2 in the
    /// list the result is 2, not 1; when the second is gone, the next call gives 0.5.
    /// </summary>
    public void Recalculate(IReadOnlyList<UnitEffectState> states)
    {
        Reset();
        for (var i = 0; i < states.Count; i++)
        {
            // A state without a config is passed over.
            if (states[i].Config is { } config)
                Apply(states[i], config);
        }

        // Raised once, after the last state, so listeners see no half-built result; also raised
        // when the values came out the same.
        Changed?.Invoke();
    }

    /// <summary>
    /// Does not raise Changed: listeners hear nothing of a direct call.
    /// </summary>
    public void Reset()
    {
        PiercingBullets = DisableEnergyAccumulation = IgnoreEnemyDamageZone = InfiniteAmmo = false;
        MoveSpeedMultiplier = AttackMultiplier = AttackCooldownMultiplier = EnergyAccumulationMultiplier = 1;
        AgroTarget = null;
        DamageZonesConfig = null;
        HpAutoRecoveryConfig = null;
        EnergyAutoRecoveryConfig = null;
        StaminaAutoRecoveryConfig = null;
        BulletHitEffects = null;
    }

    private void Apply(UnitEffectState state, UnitEffectConfig config)
    {
        // Types without a case here, such as InflictDamage and BulletArea, leave the values as
        // they are.
        switch (config.Type)
        {
            case UnitEffectTypes.Aggro:
                // A target that is gone leaves the one set by an earlier Aggro state, if any.
                if (state.Target.Exists())
                    AgroTarget = state.Target.Get<IAimTarget>();
                break;
            case UnitEffectTypes.MoveSpeedMultiplier:
                MoveSpeedMultiplier = config.Value;
                break;
            case UnitEffectTypes.AttackMultiplier:
                AttackMultiplier = config.Value;
                break;
            case UnitEffectTypes.AttackCooldownMultiplier:
                AttackCooldownMultiplier = config.Value;
                break;
            case UnitEffectTypes.EnergyAccumulationMultiplier:
                EnergyAccumulationMultiplier = config.Value;
                break;
            case UnitEffectTypes.DamageZone:
                DamageZonesConfig = config.DamageZones;
                break;
            case UnitEffectTypes.PiercingBullets:
                PiercingBullets = true;
                break;
            case UnitEffectTypes.DisableEnergyAccumulation:
                DisableEnergyAccumulation = true;
                break;
            case UnitEffectTypes.IgnoreEnemyDamageZone:
                IgnoreEnemyDamageZone = true;
                break;
            case UnitEffectTypes.HpAutoRecovery:
                HpAutoRecoveryConfig = config.HpAutoRecoveryConfig;
                break;
            case UnitEffectTypes.EnergyAutoRecovery:
                EnergyAutoRecoveryConfig = config.EnergyAutoRecoveryConfig;
                break;
            case UnitEffectTypes.StaminaAutoRecovery:
                StaminaAutoRecoveryConfig = config.StaminaAutoRecoveryConfig;
                break;
            case UnitEffectTypes.InfiniteAmmo:
                InfiniteAmmo = true;
                break;
            case UnitEffectTypes.BulletHitEffects:
                // The config's own array, not a copy, so readers must not change it.
                BulletHitEffects = config.Effects;
                break;
        }
    }
}
