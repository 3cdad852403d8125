namespace Vortane.Core.Battle.Shared;

/// <summary>Adds objects to the battle's collections and removes them, the same on every side.</summary>
public static class BattleObjectRegistration
{
    public static void Register<T>(this ObjectCollectionRepository<T> collections, T thing) where T : class, IBattleObject<T>
    {
        collections.Get<uint>().Add(thing.Identity!.NetId, thing);
        if (thing.Hitbox is { } hitbox)
            collections.Get<Collider>().Add(hitbox, thing);
    }

    /// <summary>Does nothing if the object is not listed.</summary>
    public static void Unregister<T>(this ObjectCollectionRepository<T> collections, T thing) where T : class, IBattleObject<T>
    {
        var byId = collections.Get<uint>();
        // Another object may have this identifier by now.
        if (thing.Identity is { } identity && byId.TryGet(identity.NetId, out var listed) && ReferenceEquals(listed, thing))
            byId.Remove(identity.NetId);
        if (thing.Hitbox is { } hitbox)
            collections.Get<Collider>().Remove(hitbox);
    }
}
