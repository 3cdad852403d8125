namespace Vortane.Core.Services;

/// <summary>Anything that can take damage.</summary>
public interface IDamageReceiver : INetworkIdentifiable
{
    IDamageReceiverState State { get; }

    /// <summary>Hits have no effect on it.</summary>
    bool DamageImmunity { get; }

    /// <summary>The zone of a hit at a point in the world.</summary>
    /// <param name="breakShieldChance">From 0 to 1: how likely a hit on a shield counts for the default zone.</param>
    DamageZone GetDamageZone(Vector3 hitPoint, float breakShieldChance);

    /// <summary>Finds a zone by its multiplier, which is all that a client receives of a hit.</summary>
    DamageZone GetDamageZone(float zoneMultiplier);

    void TryExecuteUnitAction(UnitActionTypes actionType, Vector3 casterPosition);

    float GetDamageMultiplier(DamageType damageType);
}
