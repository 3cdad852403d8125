namespace Vortane.Core.Battle.Impact;

/// <summary>
/// The leaps of one unit: it turns to where its ability strikes, then it flies there. When the cast is interrupted, by
/// a stun or death, the unit stays or comes down where it is.
/// </summary>
public sealed class JumpSequence : IDisposable
{
    private readonly UnitNetwork _unit;
    private readonly JumpConfig _config;
    private readonly JumpComponent _jumpComponent;
    private readonly ILogger _logger;
    private readonly Subscriptions _subscriptions = new();
    private Timer? _stateTimer;

    public JumpSequence(UnitNetwork unit, JumpConfig config, JumpComponent jumpComponent, ILogger logger)
    {
        _unit = unit;
        _config = config;
        _jumpComponent = jumpComponent;
        _logger = logger;
        _jumpComponent.Init(unit);
        _subscriptions.Add(unit.ImpactState.EffectActivatedInPosition, OnEffectActivated);
        _subscriptions.Add(unit.ImpactState.Interrupted, OnInterrupted);
    }

    public void Dispose()
    {
        _subscriptions.Dispose();
        Stop();
    }

    private void OnEffectActivated(string impactId, string effectId, Vector3 position)
    {
        if (impactId != _config.Impact.Id || effectId != _config.EffectId)
            return;
        SetFree(isFree: false);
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
        // A unit that dies after its cast is no longer interrupted, so the leap is stopped here.
        if (_unit.IsDestroyedOrDead)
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
        if (_unit.Exists())
            SetFree(isFree: true);
        _logger.LogInfo("Stop");
    }

    /// <summary>Sets whether the unit moves and falls by itself.</summary>
    private void SetFree(bool isFree)
    {
        _unit.UnitMovement.SwitchedOn = isFree;
        // A stunned or dead unit stays where it is, even in the air, until that is over.
        _unit.PhysicsBody.Gravity = isFree && _unit.CurrentBehaviourStateAllowMove;
        _unit.PhysicsBody.Velocity = Vector3.Zero;
    }

    private void After(float seconds, Action action)
    {
        _stateTimer?.Dispose();
        _stateTimer = new Timer(seconds.ToTimeSpan(), ignoreTimeScale: false);
        _stateTimer.Elapsed += action;
        _stateTimer.Start();
    }
}
