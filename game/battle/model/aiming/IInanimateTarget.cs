/*
 * Answers most questions about damage and effects with fixed defaults, so that an implementing
 * class need not write them. The defaults are explicit interface members: they are reached through
 * IDamageReceiver or IUnitEffectReceiver, not through a variable of the class's own type.
 */
namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>A target that is no unit: it is the same from all sides, and only damage affects it.</summary>
public interface IInanimateTarget : IAimTarget, IImpactTarget
{
    /// <summary>The same for every hit.</summary>
    DamageZone DamageZone { get; }

    bool IDamageReceiver.DamageImmunity => false;

    /// <summary>
    /// Both overloads ignore their arguments, so neither the hit point nor the chance to break a
    /// shield matters.
    /// </summary>
    DamageZone IDamageReceiver.GetDamageZone(Vector3 hitPoint, float breakShieldChance) => DamageZone;

    DamageZone IDamageReceiver.GetDamageZone(float zoneMultiplier) => DamageZone;

    float IDamageReceiver.GetDamageMultiplier(DamageType damageType) => 1;

    void IDamageReceiver.TryExecuteUnitAction(UnitActionTypes actionType, Vector3 casterPosition)
    {
    }

    bool IUnitEffectReceiver.CanReceiveUnitEffect(UnitEffectConfig config) => false;

    bool IUnitEffectReceiver.IsFriendly(UnitNetwork sourceUnit) => false;

    bool IUnitEffectReceiver.HasUnitEffect(UnitEffectState effect) => false;

    /// <summary>
    /// Drops the effect, which keeps HasUnitEffect true to its constant answer.
    /// </summary>
    void IUnitEffectReceiver.ServerAddUnitEffect(UnitEffectState effect)
    {
    }

    void IUnitEffectReceiver.ServerRemoveUnitEffect(UnitEffectState effect)
    {
    }

    void IUnitEffectReceiver.ServerRemoveUnitEffects(UnitEffectTypes effectType)
    {
    }

    bool IUnitEffectReceiver.TryGetUnitEffect(UnitEffectConfig config, [NotNullWhen(true)] out UnitEffectState? state)
    {
        state = null;
        return false;
    }
}
