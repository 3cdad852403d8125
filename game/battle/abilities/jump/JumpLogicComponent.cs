namespace Vortane.Core.Battle.Impact;

/// <summary>
/// Lets its unit leap to where one of its abilities strikes: first it turns there, then it flies. Whose cast is interrupted,
/// by a stun or his death, stays or comes down where he is.
/// </summary>
public sealed class JumpLogicComponent : UnitServerModuleComponent
{
    private readonly ILogger<JumpLogicComponent> _logger = LoggerFactory.CreateLogger<JumpLogicComponent>();

    [Authored] private JumpConfig _config = null!;
    [Authored, Fill(From.Own | From.Children)] private JumpComponent _jumpComponent = null!;

    private Timer? _stateTimer;

    protected override void OnInit(UnitNetwork unit)
    {
        _jumpComponent.Init(unit);
        Subscriptions.Add(unit.ImpactState.EffectActivatedInPosition, OnEffectActivated);
        Subscriptions.Add(unit.ImpactState.Interrupted, OnInterrupted);
        _logger.LogInfo("Init");
    }

    protected override void OnDeinit()
    {
        Stop();
        _logger.LogInfo("Deinit");
    }

    private void OnEffectActivated(string impactId, string effectId, Vector3 position)
    {
        if (impactId != _config.Impact.Id || effectId != _config.EffectId || Unit is null)
            return;
        SetFree(Unit, isFree: false);
        _jumpComponent.StartRotatingToTarget(position);
        After(_config.PrepareDuration, () => Leap(position));
        _logger.LogInfo("Started Pre Casting");
    }

    private void OnInterrupted(string impactId)
    {
        if (impactId == _config.Impact.Id)
            Stop();
    }

    private void Leap(Vector3 position)
    {
        // Who dies when his cast is over is interrupted no more, but lies where he fell.
        if (Unit is not { IsDestroyedOrDead: false })
        {
            Stop();
            return;
        }

        _jumpComponent.JumpToTarget(position, _config.JumpDuration);
        After(_config.JumpDuration, Stop);
    }

    private void Stop()
    {
        _jumpComponent.Stop();
        _stateTimer?.Dispose();
        if (Unit.Exists())
            SetFree(Unit, isFree: true);
        _logger.LogInfo("Stop");
    }

    /// <summary>Whether the unit walks, stands and falls by itself.</summary>
    private static void SetFree(UnitNetwork unit, bool isFree)
    {
        unit.UnitMovement.SwitchedOn = isFree;
        // Who is stunned or dead stays where he is, even in the air, until he is so no more.
        unit.PhysicsBody.Gravity = isFree && unit.CurrentBehaviourStateAllowMove;
        unit.PhysicsBody.Velocity = Vector3.Zero;
    }

    private void After(float seconds, Action action)
    {
        _stateTimer?.Dispose();
        _stateTimer = new Timer(seconds.ToTimeSpan(), ignoreTimeScale: false);
        _stateTimer.Elapsed += action;
        _stateTimer.Start();
    }
}
