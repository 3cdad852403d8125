/*
 * Moves a rocket through climb, wait, dive and explosion, each begun by an event of its state or
 * its impact state. One cancellation source, _flight, covers the climb and the dive, so a new
 * movement ends the one before it. When the dive completes, the server casts the impact, and the
 * cast events switch each copy from model to destruction effect. OnGet subscribes to all of this
 * and OnRelease undoes it, so that a pooled copy starts afresh.
 */
namespace Vortane.Core.Battle.Shared;

/// <summary>
/// Climbs, waits for its target, flies there and casts its ability. Every side moves its own copy; only the server's
/// decides where it hits.
/// </summary>
public sealed class RocketStrikeProjectile : BattleObject<IRocketStrikeProjectile, RocketStrikeProjectileState>, IRocketStrikeProjectile, IDamageCaster, IImpactSource
{
    private readonly Subscriptions _subscriptions = new();

    /// <summary>How long it may fly.</summary>
    [Authored] public AutoDestroyComponent AutoDestroyOnExpiredComponent = null!;

    /// <summary>How long its remains can be seen.</summary>
    [Authored] public AutoDestroyComponent AutoDestroyOnExplodeComponent = null!;

    [Authored, Fill(From.Own | From.Children, inactive: true)] private RocketStrikeProjectileView _view = null!;
    [Authored, Fill(From.Own)] private ImpactState _impactState = null!;

    private ILogger<RocketStrike> _logger = null!;
    private CancellationTokenSource? _flight;

    /// <summary>Tells the clients its target again; null while it has none, and after its explosion.</summary>
    private Action? _repeatTarget;

    public override EntityType Type => EntityType.RocketStrikeProjectile;

    public ImpactState ImpactState => _impactState;

    Vector3 IDamageCaster.Position => Transform.Position;
    float IDamageCaster.AttackMultiplier => 1;
    bool IDamageCaster.PiercingBullets => false;
    bool IDamageCaster.IgnoreEnemyDamageZone => true;
    IRocketStrikeProjectileState IRocketStrikeProjectile.State => State;

    [Inject]
    public void ComponentConstructor(ILogger<RocketStrike> logger) => _logger = logger;

    public override void OnGet()
    {
        AutoDestroyOnExpiredComponent.Restart();
        AutoDestroyOnExplodeComponent.Disable();
        if (IsOnServer)
            _impactState.Reset();
        // Two timers end the rocket in different ways: the flight limit calls Expire, while the
        // time for the remains calls Destroy.
        _subscriptions.Add(AutoDestroyOnExpiredComponent.DestroyComponent!.Destroyed, Expire);
        _subscriptions.Add(AutoDestroyOnExplodeComponent.DestroyComponent!.Destroyed, Destroy);
        _subscriptions.Add(_impactState.CastStarted, OnCastStarted);
        _subscriptions.Add(_impactState.CastFinished, OnCastFinished);
        _subscriptions.Add(OnLaunched, on => State.Launched += on, off => State.Launched -= off);
        _subscriptions.Add(OnMovedToTarget, on => State.MovedToTarget += on, off => State.MovedToTarget -= off);
        _subscriptions.Add(OnMovedToTargetPosition, on => State.MovedToTargetPosition += on, off => State.MovedToTargetPosition -= off);
    }

    public override void OnRelease()
    {
        _subscriptions.Dispose();
        // The closure holds the old target; if it stayed, a reused copy could send a joining
        // client there.
        _repeatTarget = null;
        StopFlight();
    }

    /// <summary>
    /// A copy that is destroyed without being released must also stop its flight and drop its
    /// subscriptions.
    /// </summary>
    protected override void OnDestroyed() => OnRelease();

    protected override void WhenClientJoins() => _repeatTarget?.Invoke();

    private void OnLaunched()
    {
        if (State.Config is not { } config)
            return;
        _view.SetActive(true);
        AutoDestroyOnExplodeComponent.Disable();
        AutoDestroyOnExpiredComponent.Restart();
        // Nothing waits for the climb. At the top the rocket stays where it is until one of the
        // target events arrives.
        FlyTo(Transform.Position + Vector3.UnitY * config.TopHeight, config.SpeedToTop, BeginFlight()).Forget();
    }

    private void OnMovedToTarget(NetObject target)
    {
        // Set before the flight begins, so that a client that joins during the dive is sent the
        // same target.
        _repeatTarget = () => State.RpcMoveToTarget(target);
        FlyAndExplode(token => FlyTo(target, State.Config!.SpeedToTarget, token)).Forget();
    }

    private void OnMovedToTargetPosition(Vector3 target)
    {
        _repeatTarget = () => State.RpcMoveToTargetPosition(target);
        FlyAndExplode(token => FlyTo(target, State.Config!.SpeedToTarget, token)).Forget();
    }

    private async Task FlyAndExplode(Func<CancellationToken, Task> fly)
    {
        // BeginFlight runs before the movement does and cancels a climb that is still going. If
        // the flight is cancelled or loses its target, the exception leaves this method here and
        // the rocket does not explode.
        await fly(BeginFlight());
        if (IsOnServer)
            Explode();
    }

    private CancellationToken BeginFlight()
    {
        // Two flights at once would both write the position, so the old one is ended first.
        StopFlight();
        _flight = new();
        return _flight.Token;
    }

    private void StopFlight() => Cancellation.End(ref _flight);

    /// <summary>Flies on an arc round the world's origin: seen from above, rockets curve a little.</summary>
    private async Task FlyTo(Vector3 end, float speed, CancellationToken token)
    {
        var start = Transform.Position;
        var distance = Vector3.Distance(start, end);
        PointTo(end);
        // The distance is fixed at the start. With 10 to go, a speed of 20 and frames of 0.1
        // seconds, each step adds 2, so the fractions are 0.2, 0.4 and so on up to 1. A distance
        // of 0 skips the loop and with it the division.
        for (var travelled = 0f; travelled < distance;)
        {
            travelled += speed * World.Clock.Delta;
            Transform.Position = start.Slerp(end, travelled / distance);
            await Wait.NextFrame(token);
        }

        // The last step can go past the distance, so the exact end is set here.
        Transform.Position = end;
    }

    /// <summary>Follows the target wherever it moves. If the target disappears, nothing is hit.</summary>
    private async Task FlyTo(NetObject target, float speed, CancellationToken token)
    {
        // The target's position is read again in each frame, and the loop ends on arrival or when
        // the target has gone.
        while (target.Exists() && !Transform.Position.Near(target.Transform.Position))
        {
            PointTo(target.Transform.Position);
            Transform.Position = Transform.Position.MoveTowards(target.Transform.Position, speed * World.Clock.Delta);
            await Wait.NextFrame(token);
        }

        // Returning normally would count as a hit, because FlyAndExplode goes on to Explode. The
        // exception prevents that.
        if (!target.Exists())
            throw new OperationCanceledException("The target is gone.");
    }

    private void PointTo(Vector3 point)
    {
        // There is no direction to look in when the point is the rocket's own position.
        if (!point.Near(Transform.Position))
            Transform.LookAt(point);
    }

    private void Explode()
    {
        // The config may be missing by the time the flight ends; then nothing is cast.
        if (!CheckServer() || State.Config is not { } config)
            return;
        _logger.LogInfo($"{config.Impact.Id} Impact Applied");
        _impactState.ExecuteImpactAsync(config.Impact).Forget();
    }

    private void OnCastStarted(string impactId)
    {
        _logger.LogInfo("Exploded");
        // Cleared so that clients that join from now on are not told to fly to a target already
        // hit.
        _repeatTarget = null;
        _view.SetActive(false);
        // OnGet and OnLaunched turned this timer off; it runs only from the explosion and then has
        // the rocket destroyed.
        AutoDestroyOnExplodeComponent.Enable();
    }

    /// <summary>A client that joins after the explosion is only told of the end of the cast.</summary>
    private void OnCastFinished(string impactId)
    {
        // An active model means that the start of the cast was not handled on this copy. Where it
        // was, the model is already hidden and the explosion is not shown twice.
        if (_view.Model.Active)
            OnCastStarted(impactId);
    }
}
