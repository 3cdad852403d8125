namespace Vortane.Core.Network.Shared;

/// <summary>
/// Adds a unit to the battle's collections and removes it, the same on every side: by its body, by the collider that
/// bullets hit, and by its network identifier.
/// </summary>
public static class UnitRegistration
{
    public static void Register(this ObjectCollectionRepository<UnitNetwork> collections, UnitNetwork unit)
    {
        if (unit.Body is { } body && unit.AimTarget is { } aimTarget)
        {
            collections.Get<Collider>().Add(body, unit);
            collections.Get<Collider>().Add(aimTarget, unit);
        }

        // Last, so that listeners to this collection can already find the unit by its colliders.
        collections.Get<uint>().Add(unit.NetId, unit);
    }

    public static void Unregister(this ObjectCollectionRepository<UnitNetwork> collections, UnitNetwork unit)
    {
        if (unit.Body is { } body && unit.AimTarget is { } aimTarget)
        {
            collections.Get<Collider>().Remove(body);
            collections.Get<Collider>().Remove(aimTarget);
        }

        collections.Get<uint>().Remove(unit.NetId);
    }
}
