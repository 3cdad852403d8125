namespace Vortane.Core;

/// <summary>A reward on the ground that only one player may take.</summary>
public sealed class Loot : SceneComponent, ISceneObject, INetworkIdentifiable, IDestroyable, IPoolObject, IAutoReleased, IResettable
{
    [Authored, Fill(From.Own)] private P2PObject _p2pObject = null!;
    [Authored, Fill(From.Own)] private LootState _state = null!;
    [Authored, Fill(From.Own)] private NetObject _identity = null!;
    [Authored, Fill(From.Own | From.Children, inactive: true)] private CollectComponent _collectComponent = null!;
    [Authored] private DestroyComponent _destroyComponent = null!;
    [Authored, Fill(From.Own)] private LooterAttraction _looterAttraction = null!;

    /// <summary>Shown on the player's unit that has collected it; it removes itself.</summary>
    [Authored] private UnitViewVFX? _collectedVfx;

    public event Action<Loot>? Collected;
    public event Action<IDestroyable>? Destroyed;
    public event Action<IAutoReleased>? ReadyForRelease;

    /// <summary>Which unit it comes from, and which player it is for.</summary>
    public P2PObject P2PObject => _p2pObject;

    public LootState State => _state;

    public NetObject Identity => _identity;

    SceneObject? ISceneObject.SceneObject => this.Exists() ? SceneObject : null;

    public void Destroy() => ReadyForRelease?.Invoke(this);

    public void Reset()
    {
        _state.Reset();
        if (World.Network.ServerActive)
            _p2pObject.Reset();
        _looterAttraction.Reset();
        _collectComponent.Disable();
    }

    void IPoolObject.OnGet() => Reset();

    void IPoolObject.OnRelease() => Reset();

    /// <summary>At the end of a wave, the last robot's loot is collected before its first frame.</summary>
    protected override void WhenCreated() => _state.Collected += OnCollected;

    protected override void WhenStarted() => _destroyComponent.Destroyed.Add(Destroy);

    protected override void WhenDestroyed()
    {
        _state.Collected -= OnCollected;
        _destroyComponent.Destroyed.Remove(Destroy);
        Destroyed?.Invoke(this);
    }

    private void OnCollected()
    {
        if (_identity.IsClient && World.Network.Client.Objects[_state.CollectorNetId] is { IsLocalPlayer: true } player)
        {
            _looterAttraction.FollowTarget(UnitViewSpawner.PlaceOf(player), Complete);
            if (_collectedVfx is not null)
                World.Copy(_collectedVfx, player.Transform);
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
    }
}
