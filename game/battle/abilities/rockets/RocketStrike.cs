/*
 * Runs a salvo on the server in two steps. Launch requests the rockets through RocketLaunched and
 * starts a timer for their climb; when it elapses, ApplyTargets finds the rockets of this strike
 * and gives each a target or a random point. OnGet and OnRelease bracket each use of the pooled
 * copy, and its subscriptions last for just that time.
 */
namespace Vortane.Core.Battle.Shared;

/// <inheritdoc cref="IRocketStrike"/>
public sealed class RocketStrike : BattleObject<IRocketStrike, RocketStrikeState>, IRocketStrike
{
    private readonly Subscriptions _subscriptions = new();

    /// <summary>Runs on the server only, while the rockets climb.</summary>
    [Authored] public TimerComponent TimerOnTopHeightReachComponent = null!;

    /// <summary>Ends the strike. It waits for longer than the rockets climb.</summary>
    [Authored] public AutoDestroyComponent AutoDestroyOnExpiredComponent = null!;

    private ILogger<RocketStrike> _logger = null!;
    private ObjectCollectionRepository<IRocketStrikeProjectile> _projectiles = null!;
    private ObjectFinder<IImpactTarget> _finder = null!;

    public event Action<IRocketStrike>? RocketLaunched;

    public override EntityType Type => EntityType.RocketStrike;

    public Vector3 Position => Transform.Position;

    IRocketStrikeState IRocketStrike.State => State;

    [Inject]
    public void ComponentConstructor(ILogger<RocketStrike> logger, ObjectCollectionRepository<IRocketStrikeProjectile> projectiles)
    {
        (_logger, _projectiles) = (logger, projectiles);
        _finder = new(World);
    }

    public void Launch()
    {
        // Without a config nothing is launched, so it must be set before this call.
        if (!CheckServer() || State.Config is not { } config)
            return;
        for (var i = 0; i < config.MaxTargets; i++)
            LaunchRocket();
        // The climb time is height over speed: 20 up at 10 per second gives 2 seconds. A speed of
        // 0 gives 0 instead of a division by zero.
        TimerOnTopHeightReachComponent.Seconds = config.Projectile.SpeedToTop > 0 ? config.Projectile.TopHeight / config.Projectile.SpeedToTop : 0;
        // Turning it off and on makes the timer start from the beginning with the new time, even
        // if it was already enabled.
        TimerOnTopHeightReachComponent.Disable();
        TimerOnTopHeightReachComponent.Enable();
        _logger.LogInfo($"{config.Id} Launched");
    }

    /// <summary>Requests one rocket.</summary>
    public void LaunchRocket()
    {
        if (CheckServer())
            RocketLaunched?.Invoke(this);
    }

    public override void OnGet()
    {
        _subscriptions.Add(TimerOnTopHeightReachComponent.Elapsed, ApplyTargets);
        AutoDestroyOnExpiredComponent.Restart();
        _subscriptions.Add(AutoDestroyOnExpiredComponent.DestroyComponent!.Destroyed, Expire);
    }

    public override void OnRelease()
    {
        TimerOnTopHeightReachComponent.Disable();
        _subscriptions.Dispose();
    }

    protected override void OnDestroyed() => _subscriptions.Dispose();

    private void ApplyTargets()
    {
        if (!CheckServer() || State.Config is not { } config)
            return;
        // Targets that pass the filter are ranked by its order index, then by distance where that
        // is equal, and cut to the number of rockets.
        var targets = new Queue<IImpactTarget>(_finder.FindInSphere(new(Position, config.DetectionRadius))
            .Where(target => config.Filter.IsMatching(target))
            .OrderBy(config.Filter.CalcOrderIndex)
            .ThenBy(target => Vector3.Distance(Position, target.Position))
            .Take(config.MaxTargets));
        // Rockets are matched by the strike's network id in HostUnitId. The array is a copy, so
        // the collection may change while targets are handed out.
        foreach (var rocket in _projectiles.Get<uint>().Values.Where(rocket => rocket.State.HostUnitId == NetId).ToArray())
        {
            // With 5 rockets and 3 targets, three rockets get one target each, and the other two
            // get random points at DetectionRadius from the strike, level with it.
            if (targets.TryDequeue(out var target))
                rocket.State.SetTarget(target.Identity!);
            else
                rocket.State.SetTargetPosition(Position + (World.Random.InBall() with { Y = 0 }).Normalized() * config.DetectionRadius);
        }

        _logger.LogInfo($"{config.Id} Apply targets");
    }
}
