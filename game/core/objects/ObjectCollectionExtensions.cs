namespace Vortane.Infrastructure;

public static class ObjectCollectionExtensions
{
    /// <summary>
    /// Reports the objects that are already there, each new one and each removed one, until the result is disposed.
    /// </summary>
    public static IDisposable Watch<TKey, TValue>(this IReadOnlyObjectCollection<TKey, TValue> objects, Action<TValue> added, Action<TValue> removed)
    {
        var subscriptions = new Subscriptions();
        subscriptions.Add(added, on => objects.Added += on, off => objects.Added -= off);
        subscriptions.Add(removed, on => objects.Removed += on, off => objects.Removed -= off);
        foreach (var item in objects)
            added(item);
        return subscriptions;
    }
}
