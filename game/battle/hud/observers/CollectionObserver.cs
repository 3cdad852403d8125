namespace Vortane.Core.Network.Client.Observing;

/// <summary>
/// Watches all objects of one kind: those that are already in the battle, each new one and each removed one. When it is
/// disposed, all are reported as removed.
/// </summary>
public abstract class CollectionObserver<T> : ObjectObserver<IReadOnlyObjectCollection<uint, T>>
{
    protected sealed override void Subscribe(IReadOnlyObjectCollection<uint, T> collection) => Subscriptions.Add(collection.Watch(OnAdded, OnRemoved));

    protected sealed override void Unsubscribe(IReadOnlyObjectCollection<uint, T> collection)
    {
        foreach (var item in collection)
            OnRemoved(item);
    }

    protected abstract void OnAdded(T item);

    protected abstract void OnRemoved(T item);
}
