/*
 * Takes one capsule through its life, from the pool to its collection and back. A collector set in
 * the state leads to OnCollected, which stops the auto-destruction and either flies the capsule to
 * the collector or completes at once; Complete then raises the Collected events. Both sides use
 * this class, each through an interface with its own typed event and view of the state. The state
 * is listened to only between OnGet and OnRelease.
 */
namespace Vortane.Core;

/// <summary>Energy that lies on the ground. Clients that can see its collector show it flying there.</summary>
public sealed class EnergyCapsule : SceneComponent, IClientEnergyCapsule, IServerEnergyCapsule, IResettable
{
    [Authored, Fill(From.Own)] private NetObject _identity = null!;
    [Authored, Fill(From.Own)] private EnergyCapsuleState _state = null!;
    [Authored, Fill(From.Own)] private LooterAttraction _looterAttraction = null!;
    [Authored, Fill(From.Own | From.Children, inactive: true)] private AutoDestroyComponent _autoDestroy = null!;
    [Authored, Fill(From.Own | From.Children, inactive: true)] private CollectComponent _collectComponent = null!;

    /// <summary>Shown on the collector; it removes itself.</summary>
    [Authored] private SceneObject? _collectedVfx;

    public event Action<EnergyCapsule>? Collected;
    public event Action<IDestroyable>? Destroyed;
    public event Action<IAutoReleased>? ReadyForRelease;

    private event Action<IClientEnergyCapsule>? ClientCollected;
    private event Action<IServerEnergyCapsule>? ServerCollected;

    event Action<IClientEnergyCapsule>? IClientEnergyCapsule.Collected { add => ClientCollected += value; remove => ClientCollected -= value; }
    event Action<IServerEnergyCapsule>? IServerEnergyCapsule.Collected { add => ServerCollected += value; remove => ServerCollected -= value; }

    public NetObject Identity => _identity;

    public EnergyCapsuleState State => _state;

    SceneObject? ISceneObject.SceneObject => this.Exists() ? SceneObject : null;
    IReadOnlyEnergyCapsuleState IClientEnergyCapsule.State => _state;
    IEditableEnergyCapsuleState IServerEnergyCapsule.State => _state;

    /// <summary>
    /// Destroys nothing itself: it raises the event by which the listeners take the capsule back.
    /// On the server, the mediator then unspawns it.
    /// </summary>
    public void Destroy() => ReadyForRelease?.Invoke(this);

    public void Reset()
    {
        _state.Reset();
        _looterAttraction.Reset();
        // OnCollected has switched this off if the capsule was collected, so the next use needs it
        // switched on again.
        _autoDestroy.Enable();
        _collectComponent.Disable();
    }

    void IPoolObject.OnGet() => _state.Collected += OnCollected;

    void IPoolObject.OnRelease()
    {
        // Done before Reset, so that no change Reset makes to the state can reach OnCollected.
        _state.Collected -= OnCollected;
        Reset();
    }

    /// <summary>A client's copy stays until the server removes it: each machine counts the seconds a little differently.</summary>
    protected override void WhenStarted()
    {
        if (World.Network.ServerActive)
            _autoDestroy.DestroyComponent!.Destroyed.Add(Destroy);
    }

    protected override void WhenDestroyed()
    {
        _autoDestroy.DestroyComponent?.Destroyed.Remove(Destroy);
        Destroyed?.Invoke(this);
    }

    private void OnCollected()
    {
        _autoDestroy.Disable();
        // Completion waits for the flight only where the collector is found among the client's
        // objects. ServerCollected is raised by Complete as well, so it is delayed too if the
        // server's machine is also a client.
        if (_identity.IsClient && World.Network.Client.Objects[_state.CollectorId] is { } collector)
        {
            _looterAttraction.FollowTarget(UnitViewSpawner.PlaceOf(collector), () =>
            {
                Complete();
                // The collector may have disappeared during the flight, so it is checked again.
                if (_collectedVfx is not null && collector.Exists())
                    World.Copy(_collectedVfx, collector.Transform);
            });
        }
        else
        {
            Complete();
        }
    }

    private void Complete()
    {
        _collectComponent.Enable();
        Collected?.Invoke(this);
        ClientCollected?.Invoke(this);
        ServerCollected?.Invoke(this);
    }
}
