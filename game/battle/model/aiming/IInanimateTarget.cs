namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>Can be shot at, and is no unit: the same all round, and nothing but damage does anything to it.</summary>
public interface IInanimateTarget : IAimTarget, IImpactTarget
{
    /// <summary>Of every hit.</summary>
    DamageZone DamageZone { get; }

    bool IDamageReceiver.DamageImmunity => false;

    DamageZone IDamageReceiver.GetDamageZone(Vector3 hitPoint, float breakShieldChance) => DamageZone;

    DamageZone IDamageReceiver.GetDamageZone(float zoneMultiplier) => DamageZone;

    float IDamageReceiver.GetDamageMultiplier(DamageType damageType) => 1;

    void IDamageReceiver.TryExecuteUnitAction(UnitActionTypes actionType, Vector3 casterPosition)
    {
    }

    bool IUnitEffectReceiver.CanReceiveUnitEffect(UnitEffectConfig config) => false;

    bool IUnitEffectReceiver.IsFriendly(UnitNetwork sourceUnit) => false;

    bool IUnitEffectReceiver.HasUnitEffect(UnitEffectState effect) => false;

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
