namespace Vortane.Core.Services;

/// <summary>Who takes damage.</summary>
public interface IDamageReceiver : INetworkIdentifiable
{
    IDamageReceiverState State { get; }

    /// <summary>No hit does anything to it.</summary>
    bool DamageImmunity { get; }

    /// <summary>The zone that a hit in the world falls into.</summary>
    /// <param name="breakShieldChance">0 to 1: how likely a shield gives way to the default zone.</param>
    DamageZone GetDamageZone(Vector3 hitPoint, float breakShieldChance);

    /// <summary>The zone of which only the multiplier is known, as on a client that is told of a hit.</summary>
    DamageZone GetDamageZone(float zoneMultiplier);

    void TryExecuteUnitAction(UnitActionTypes actionType, Vector3 casterPosition);

    float GetDamageMultiplier(DamageType damageType);
}
