namespace Vortane.Core.Battle.Impact;

/// <summary>
/// Makes its unit charge: it turns to where the ability strikes, then runs straight on until it has gone far enough or
/// is blocked, and hurts the units that it hits. When it stops by itself, it interrupts the cast and gets its
/// post-effects. When the cast is interrupted, by a stun or death, it stops at once.
/// </summary>
public sealed class RunServerLogicComponent : UnitServerModuleComponent
{
    private readonly ILogger<RunServerLogicComponent> _logger = LoggerFactory.CreateLogger<RunServerLogicComponent>();

    [Authored] private RunConfig _config = null!;
    [Authored, Fill(From.Own | From.Children)] private AttackComponent _attackComponent = null!;
    [Authored, Fill(From.Own | From.Children)] private MovementComponent _movementComponent = null!;
    [Authored, Fill(From.Own | From.Children)] private StopCheckerComponent _stopCheckerComponent = null!;
    [Authored, Fill(From.Own | From.Children)] private PostEffectsComponent _postEffectsComponent = null!;

    /// <summary>True from the moment in which it begins to turn.</summary>
    private bool _isRunning;

    protected override void WhenCreated()
    {
        _stopCheckerComponent.Configure(_config);
        _attackComponent.Damage = _config.Damage;
        _attackComponent.Radius = _config.DamageRadius;
        _attackComponent.DamageActions = [.. _config.DamageActions];
        _movementComponent.SpeedMultiplier = _config.SpeedMultiplier;
        _postEffectsComponent.PostEffects = [.. _config.PostEffects];
    }

    protected override void OnInit(UnitNetwork unit)
    {
        _movementComponent.Init(unit);
        Subscriptions.Add(unit.ImpactState.EffectActivatedInPosition, OnEffectActivated);
        Subscriptions.Add(unit.ImpactState.EffectAffectingInPosition, OnEffectAffecting);
        Subscriptions.Add(unit.ImpactState.Interrupted, OnInterrupted);
        Subscriptions.Add(OnBehaviourStateChanged, on => unit.UnitNetworkState.BehaviourStateChanged += on, off => unit.UnitNetworkState.BehaviourStateChanged -= off);
        _logger.LogInfo("Initialized");
    }

    protected override void OnDeinit()
    {
        Stop();
        _logger.LogInfo("Deinitialized");
    }

    private void OnEffectActivated(string impactId, string effectId, Vector3 position)
    {
        if (impactId != _config.Impact.Id || Unit is null)
            return;
        _isRunning = true;
        Unit.UnitMovement.SwitchedOn = false;
        Unit.PhysicsBody.Velocity = Vector3.Zero;
        _movementComponent.Stop();
        _movementComponent.StartRotatingToTarget(position);
        _logger.LogInfo("Started Pre Casting");
    }

    private void OnEffectAffecting(string impactId, string effectId, Vector3 position)
    {
        if (impactId != _config.Impact.Id || Unit is null)
            return;
        // A leap that has ended meanwhile has switched it on again.
        Unit.UnitMovement.SwitchedOn = false;
        _attackComponent.Init(Unit);
        _movementComponent.StartMoving();
        StartChecking();
        _logger.LogInfo("Started Casting");
    }

    private void OnInterrupted(string impactId)
    {
        if (_isRunning && impactId == _config.Impact.Id)
            StandStill();
    }

    /// <summary>
    /// Stops a run at a stun or death. Interrupting the cast does that too, but a long run outlasts its cast.
    /// </summary>
    private void OnBehaviourStateChanged()
    {
        if (_isRunning && Unit is { CurrentBehaviourStateAllowMove: false })
            Stop();
    }

    private void StartChecking()
    {
        _stopCheckerComponent.BecomeReadyToStop -= OnReadyToStop;
        _stopCheckerComponent.StartChecking();
        if (_stopCheckerComponent.IsReadyToStop)
            OnReadyToStop();
        else
            _stopCheckerComponent.BecomeReadyToStop += OnReadyToStop;
    }

    private void OnReadyToStop()
    {
        Stop();
        if (!Unit.Exists())
            return;
        _postEffectsComponent.ApplyEffects(Unit);
        _logger.LogInfo("Started Post Casting");
    }

    private void Stop()
    {
        StandStill();
        if (Unit.Exists())
            Unit.ImpactState.InterruptImpact(_config.Impact);
    }

    private void StandStill()
    {
        _isRunning = false;
        _movementComponent.Stop();
        _attackComponent.Deinit();
        _stopCheckerComponent.BecomeReadyToStop -= OnReadyToStop;
        _stopCheckerComponent.StopChecking();
        if (Unit.Exists())
            Unit.UnitMovement.SwitchedOn = true;
        _logger.LogInfo("Stopped");
    }
}
