namespace Vortane.Core.Network.Server;

/// <summary>
/// Brings objects of one kind into the battle when an ability requests them, and removes them when they have finished.
/// The battle's collections are its only list of them.
/// </summary>
public abstract class BattleObjectHandleFacade<TObject>(ObjectCollectionRepository<TObject> collections) : IDisposable
    where TObject : class, IBattleObject<TObject>
{
    private readonly Subscriptions _commands = new();
    private readonly NetServer _server = World.Current.Network.Server;

    /// <summary>Ends all remaining objects.</summary>
    public virtual void Dispose()
    {
        _commands.Dispose();
        foreach (var thing in collections.Get<uint>().Values.ToArray())
            thing.Destroy();
        GC.SuppressFinalize(this);
    }

    /// <summary>Creates requested objects until the battle ends.</summary>
    protected void Answer<TTemplate>(IObjectCommandReceiver<TTemplate> commands, IObjectCommandReceiver<TTemplate>.InstantiateCommand create) =>
        _commands.Add(create, on => commands.InstantiateForUnitReceived += on, off => commands.InstantiateForUnitReceived -= off);

    /// <summary>Shows an object on all clients until it is ready for release or destroyed.</summary>
    /// <param name="subscribe">Adds subscriptions to further events of this kind of object, for its lifetime.</param>
    protected void Handle(TObject thing, Action<Subscriptions>? subscribe = null)
    {
        var life = new Subscriptions();
        subscribe?.Invoke(life);
        // The pool has subscribed earlier, when it handed the object out: so it takes the object back before it is
        // removed from the battle here.
        life.Add(OnReleased, on => thing.ReadyForRelease += on, off => thing.ReadyForRelease -= off);
        life.Add(OnDestroyed, on => thing.Destroyed += on, off => thing.Destroyed -= off);
        Spawn(thing);

        void OnReleased(IAutoReleased _) => Finish();
        void OnDestroyed(IDestroyable _) => Finish();

        void Finish()
        {
            life.Dispose();
            Withdraw(thing);
        }
    }

    /// <summary>It is in the collections as soon as it is initialised.</summary>
    protected void Spawn(TObject thing)
    {
        _server.Spawn(thing.Identity!);
        if (thing.State.IsInitialized)
            AddToCollections(thing);
        else
            thing.State.Initialized += AddToCollections;
    }

    protected void Withdraw(TObject thing)
    {
        var identity = thing.Identity!;
        var netId = identity.NetId;
        thing.State.Initialized -= AddToCollections;
        RemoveFromCollections(thing);
        // A listener may have taken the same copy from the pool again for a new object.
        if (identity.NetId == netId)
            _server.Unspawn(identity);
    }

    protected void RemoveFromCollections(TObject thing) => collections.Unregister(thing);

    private void AddToCollections(TObject thing)
    {
        thing.State.Initialized -= AddToCollections;
        collections.Register(thing);
    }
}
