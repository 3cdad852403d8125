/*
 * Takes a mine through one life between leaving its pool and going back. OnGet resets and
 * subscribes it; on the server a caught collider leads through OnCaught and Explode to the cast of
 * the configured impact. The impact state then reports the start of the cast, and OnCastStarted
 * changes the view and raises Exploded. One timer runs from the reset and another from the
 * explosion, and either can end the life. OnRelease drops the subscriptions, so each OnGet needs
 * its OnRelease before the next.
 */
namespace Vortane.Core.Battle.Shared;

/// <summary>
/// Waits until its catcher accepts a unit; then it casts its ability. The filters of the catcher decide which units set
/// it off.
/// </summary>
public sealed class Mine : BattleObject<IMine, MineState>, IMine, IDamageCaster, IImpactSource
{
    private readonly Subscriptions _subscriptions = new();

    /// <summary>How long it waits for a unit.</summary>
    [Authored] public AutoDestroyComponent AutoDestroyOnExpiredComponent = null!;

    /// <summary>How long its remains can be seen.</summary>
    [Authored] public AutoDestroyComponent AutoDestroyOnExplodeComponent = null!;

    [Authored, Fill(From.Own | From.Children, inactive: true)] private MineView _view = null!;
    [Authored, Fill(From.Own)] private ImpactState _impactState = null!;
    [Authored, Fill(From.Own | From.Children, inactive: true)] private SphereCollider _detectionSphere = null!;
    [Authored, Fill(From.Own | From.Children, inactive: true)] private ObjectCatcher _catcher = null!;

    private ILogger<Mine> _logger = null!;
    private IReadOnlyObjectCollection<Collider, UnitNetwork> _units = null!;

    public event Action? Exploded;

    public override EntityType Type => EntityType.Mine;

    public ImpactState ImpactState => _impactState;

    public Vector3 Position => Transform.Position;

    float IDamageCaster.AttackMultiplier => 1;
    bool IDamageCaster.PiercingBullets => false;
    bool IDamageCaster.IgnoreEnemyDamageZone => true;
    IMineState IMine.State => State;

    [Inject]
    public void ComponentConstructor(ILogger<Mine> logger, IReadOnlyObjectCollection<Collider, UnitNetwork> units) =>
        (_logger, _units) = (logger, units);

    public override void OnGet()
    {
        // Comes before the subscriptions, so that nothing the reset changes can reach the handlers
        // below.
        Reset();
        _subscriptions.Add(UpdateRadius, on => State.ConfigChanged += on, off => State.ConfigChanged -= off);
        _subscriptions.Add(_impactState.CastStarted, OnCastStarted);
        _subscriptions.Add(_impactState.CastFinished, OnCastFinished);
        // Expiry goes through Expire and so ends the mine only on the server, while the timer of
        // the remains calls Destroy on whichever side it runs.
        _subscriptions.Add(AutoDestroyOnExpiredComponent.DestroyComponent!.Destroyed, Expire);
        _subscriptions.Add(AutoDestroyOnExplodeComponent.DestroyComponent!.Destroyed, Destroy);
        if (!IsOnServer)
            return;
        _subscriptions.Add(_catcher.Caught, OnCaught);
        // Handles colliders that the catcher held before the subscription. The loop runs over a
        // copy because an explosion switches the catcher off, which may change its objects.
        foreach (var collider in _catcher.Objects.ToArray())
            OnCaught(collider);
    }

    public override void OnRelease()
    {
        // Without this, the next OnGet could find colliders from this life and treat them as
        // caught.
        _catcher.LoseAllObjects();
        _subscriptions.Dispose();
    }

    protected override void WhenStarted() => UpdateRadius();

    /// <summary>
    /// Undoes what OnCastStarted left behind on a pooled mine. The impact state and the catcher are
    /// restored only on the server, where units are detected.
    /// </summary>
    private void Reset()
    {
        AutoDestroyOnExplodeComponent.Disable();
        AutoDestroyOnExpiredComponent.Enable();
        _view.SetActive(IsSeen);
        if (!IsOnServer)
            return;
        _impactState.Reset();
        _catcher.SceneObject.Active = true;
    }

    /// <summary>
    /// Without a config the radius is 0.
    /// </summary>
    private void UpdateRadius() => _detectionSphere.Radius = State.Config?.DetectionRadius ?? 0;

    private void OnCaught(Collider collider)
    {
        // A collider that belongs to no registered unit does not set the mine off.
        if (!CheckServer() || !_units.TryGet(collider, out var unit))
            return;
        _logger.LogInfo($"{unit.UnitNetworkState.Id} Detected");
        Explode();
    }

    private void Explode()
    {
        if (!CheckServer() || State.Config is not { } config)
            return;
        _logger.LogInfo($"{config.Impact.Id} Impact Applied");
        // Only the cast begins here. Hiding the model and raising Exploded are left to
        // OnCastStarted, so that server and clients go the same way.
        _impactState.ExecuteImpactAsync(config.Impact).Forget();
    }

    private void OnCastStarted(string impactId)
    {
        _view.SetActive(false);
        AutoDestroyOnExplodeComponent.Enable();
        _catcher.SceneObject.Active = false;
        Exploded?.Invoke();
    }

    /// <summary>A client that gets its copy after the explosion is only told of the end of the cast.</summary>
    private void OnCastFinished(string impactId)
    {
        // If the start of the cast was seen here, the model is already inactive and Exploded is
        // not raised twice.
        if (_view.Model.Active)
            OnCastStarted(impactId);
    }
}
