namespace Vortane.Core.Network.Shared;

/// <summary>
/// Takes a unit into the battle's collections and out of them, the same on every side: by its body, by what bullets meet,
/// and by its network identifier.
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

        // Last: whoever hears of a unit by its identifier finds it by its colliders too.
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
