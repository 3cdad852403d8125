/*
 * Keeps the health of a prop in step across the network and turns its loss into a fall on all
 * sides. A write to Health on the server ends in OnHealthVarChanged, which reports the change and
 * calls ServerDeath once nothing is left. Subclasses override that to delay the fall or to plan a
 * respawn; DieEverywhere and ServerRespawn then carry the event to the clients by RPC. While it
 * exists, the prop is registered by net id and by collider, and clients add a view to it.
 */
namespace Vortane.Core.Battle.Shared;

/// <summary>
/// A prop in a battle's scene that can be shot at; some kinds are restored later. Only the server decides when it falls
/// and when it stands again.
/// </summary>
public abstract class ShootingTargetNetwork : NetComponent, IInanimateTarget, IDamageCaster, IDamageReceiverState, IAiTarget
{
    private readonly SyncVar<float> _currentHealth;

    [Authored] private ShootingTargetView? _viewTemplate;
    [Authored, Fill(From.Own | From.Children, inactive: true)] private PathObstacle? _navMeshObstacle;
    [Authored, Fill(From.Own | From.Children, inactive: true)] private Collider _collider = null!;
    [Authored] private Transform _focusPoint = null!;
    [Authored] private float _health;
    [Authored] private float _bodyRadius = 0.3f;
    [Authored] private DamageZone _damageZone = null!;

    /// <summary>Robots don't shoot at objects that count as robots.</summary>
    [Authored] private BattleUnitType _unitType = BattleUnitType.Bot;

    private ShootingTargetView? _view;

    /// <summary>
    /// Created here and not at the field, because a field initialiser can't refer to an instance
    /// method.
    /// </summary>
    protected ShootingTargetNetwork() => _currentHealth = new(OnHealthVarChanged);

    /// <summary>Raised on each side when it falls there.</summary>
    public event Action<ShootingTargetNetwork>? OnDeath;

    public event Action<ShootingTargetNetwork>? OnRespawn;
    public event IReadOnlyHealth.Changed? HealthChanged;

    /// <summary>
    /// The maximum is the authored _health and this class never changes it, so subscribers are
    /// accepted but not stored.
    /// </summary>
    event IReadOnlyHealth.Changed? IReadOnlyHealth.MaxHealthChanged { add { } remove { } }

    public abstract ImpactTargetType ImpactTargetType { get; }

    /// <summary>Written by the server; what is dead stays so until it respawns.</summary>
    public float Health
    {
        get => _currentHealth.Value;
        set
        {
            if (CheckServer() && !IsDead)
                SetHealth(value);
        }
    }

    public float MaxHealth => _health;
    /// <summary>
    /// The setter doesn't clamp, so health may drop below zero: 10 less 25 is stored as -15 and
    /// counts as dead. Near also catches a tiny remainder from rounding.
    /// </summary>
    public bool IsDead => Health < 0 || Health.Near(0);
    public bool IsHealthFull => Health.Near(_health);
    public bool IsDestroyedOrDead => !this.Exists() || IsDead;
    public Collider AimTarget => _collider;
    public ShootingTargetView? View => _view;
    public BattleUnitType UnitType => _unitType;
    public DamageZone DamageZone => _damageZone;
    public float BodyRadius => _bodyRadius;
    public Vector3 FocusPoint => _focusPoint.Position;
    public Vector3 Position => Transform.Position;
    public NetObject Identity => NetObject;

    Quaternion IRotated.Rotation => Transform.Rotation;
    SceneObject? ISceneObject.SceneObject => this.Exists() ? SceneObject : null;
    IAimTargetView? IAimTarget.View => _view;
    bool IAimTarget.IsPriorityTarget => false;
    bool IAimTarget.CapturedByDirectAiming => true;
    IDamageReceiverState IDamageReceiver.State => this;
    float IDamageReceiverState.Defense => 0;
    bool IDamageReceiverState.IsInvincible => false;
    float IDamageCaster.AttackMultiplier => 1;
    bool IDamageCaster.PiercingBullets => false;
    bool IDamageCaster.IgnoreEnemyDamageZone => false;

    // Without a battle there is nothing to aim at.
    Collider? IAiTarget.AimTarget => null;

    protected SharedDependencies? SharedDependencies { get; private set; }

    [Inject]
    public void ComponentConstructor(SharedDependencies? sharedDependencies)
    {
        // Must be set before OnConstructed, where BarrelNetwork already uses it to find the damage
        // service.
        SharedDependencies = sharedDependencies;
        OnConstructed();
    }

    [ClientCall]
    public void RpcDeath()
    {
        // The fall is carried out only where Relay returns false; otherwise the call has just been
        // passed on.
        if (!Relay())
            Death();
    }

    [ClientCall]
    public void RpcRespawn()
    {
        if (!Relay())
            Respawn();
    }

    /// <summary>On the server: restores all its health, and makes it stand again on all sides.</summary>
    public void ServerRespawn()
    {
        if (!CheckServer())
            return;
        // Goes past the Health property, whose setter refuses to write while the prop is dead.
        // Listeners get the full difference: from -15 to 100 it is 115. On the server, health is
        // full before OnRespawn is raised.
        SetHealth(_health);
        if (IsServerOnly)
            Respawn();
        RpcRespawn();
    }

    /// <summary>Called on the server when its health is gone.</summary>
    protected virtual void ServerDeath()
    {
        if (CheckServer())
            DieEverywhere();
    }

    /// <summary>A host's own client gets the event like all others.</summary>
    protected void DieEverywhere()
    {
        // A server without a client of its own must do this directly. On a host the RPC does it,
        // and a direct call as well would raise OnDeath twice.
        if (IsServerOnly)
            Death();
        RpcDeath();
    }

    protected virtual void OnConstructed()
    {
    }

    protected virtual void OnDestroyed()
    {
    }

    protected override void WhenServerStarts()
    {
        // Health is filled before the prop is registered, so that whoever is told of the new entry
        // doesn't find it dead.
        _currentHealth.SetSilently(_health);
        SharedInit();
    }

    protected override void WhenClientStarts()
    {
        // The view is optional, and one that still exists is kept, so that starting the client
        // again doesn't add a second.
        if (SharedDependencies is not null && _viewTemplate is not null && !_view.Exists())
        {
            _view = SharedDependencies.TemplateFactory.Instantiate(_viewTemplate, Transform);
            _view.Init(this, SharedDependencies);
        }

        // A client that joins after the fall has missed RpcDeath, so its physics are switched off
        // here. OnDeath isn't raised for it; the view checks the state in its own Init.
        if (IsDead)
            SwitchPhysics(false);
        // On a host, WhenServerStarts has already registered the prop.
        if (IsClientOnly)
            SharedInit();
    }

    protected override void WhenDestroyed()
    {
        if (SharedDependencies?.ShootingTargetCollections is { } collections)
        {
            collections.Get<uint>().Remove(NetId);
            collections.Get<Collider>().Remove(_collider);
        }

        // Runs even without collections, so that subclasses can always undo what they did in
        // OnConstructed.
        OnDestroyed();
    }

    private void SharedInit()
    {
        if (SharedDependencies?.ShootingTargetCollections is not { } collections)
            return;
        collections.Get<uint>().Add(NetId, this);
        collections.Get<Collider>().Add(_collider, this);
    }

    private void SetHealth(float value) =>
        NetworkHelper.ModifySyncVar(_currentHealth, value, OnHealthVarChanged);

    private void OnHealthVarChanged(float oldValue, float newValue)
    {
        // Listeners hear of the lost health before the death that it causes.
        HealthChanged?.Invoke(newValue - oldValue);
        // IsDead reads the synced variable and not newValue, so the new value must be stored
        // before this handler runs. Later writes through Health are ignored while the prop is dead
        // and so can't start a second death.
        if (IsDead && IsServer)
            ServerDeath();
    }

    private void Death()
    {
        // Physics change before the event, so handlers of OnDeath already find the collider off.
        SwitchPhysics(false);
        OnDeath?.Invoke(this);
    }

    private void Respawn()
    {
        SwitchPhysics(true);
        OnRespawn?.Invoke(this);
    }

    private void SwitchPhysics(bool on)
    {
        // The collider and the obstacle go together: a fallen prop neither stops shots nor blocks
        // paths. Only the obstacle may be missing.
        _collider.SwitchedOn = on;
        if (_navMeshObstacle is not null)
            _navMeshObstacle.SwitchedOn = on;
    }
}
