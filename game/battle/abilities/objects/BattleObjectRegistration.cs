namespace Vortane.Core.Battle.Shared;

/// <summary>Takes an object into the battle's collections and out of them, the same on every side.</summary>
public static class BattleObjectRegistration
{
    public static void Register<T>(this ObjectCollectionRepository<T> collections, T thing) where T : class, IBattleObject<T>
    {
        collections.Get<uint>().Add(thing.Identity!.NetId, thing);
        if (thing.Hitbox is { } hitbox)
            collections.Get<Collider>().Add(hitbox, thing);
    }

    /// <summary>Does nothing for one that is not there.</summary>
    public static void Unregister<T>(this ObjectCollectionRepository<T> collections, T thing) where T : class, IBattleObject<T>
    {
        var byId = collections.Get<uint>();
        // The number may be somebody else's by now.
        if (thing.Identity is { } identity && byId.TryGet(identity.NetId, out var listed) && ReferenceEquals(listed, thing))
            byId.Remove(identity.NetId);
        if (thing.Hitbox is { } hitbox)
            collections.Get<Collider>().Remove(hitbox);
    }
}
