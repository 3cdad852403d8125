/*
 * Flies a unit towards a place at constant speed, while the base class goes on turning it. Init
 * has to come first, as a jump without a unit is ignored. JumpToTarget stores start, target and
 * speed, and FixedStep uses them until the flight ends and Stop clears them.
 */
namespace Vortane.Core.Battle.Impact;

/// <summary>Turns a unit towards a place and moves it there, step by step.</summary>
public sealed class JumpComponent : UnitDriverComponent
{
    private readonly ILogger<JumpComponent> _logger = LoggerFactory.CreateLogger<JumpComponent>();
    private float? _moveSpeed;
    private Vector3? _targetPosition;
    private Vector3? _startPosition;

    public override void Init(UnitNetwork? unit)
    {
        base.Init(unit);
        _logger.LogInfo("Init");
    }

    /// <param name="duration">Seconds.</param>
    public void JumpToTarget(Vector3 targetPosition, float duration)
    {
        if (Unit is null)
            return;
        // 6 metres in 0.5 seconds give a speed of 12; a duration of 0 gives 0 instead of a
        // division by zero.
        _moveSpeed = duration > 0 ? Vector3.Distance(Unit.Position, targetPosition) / duration : 0;
        _targetPosition = targetPosition;
        _startPosition = Unit.Position;
        _logger.LogInfo($"JumpToTarget {_moveSpeed}");
    }

    public override void Stop()
    {
        base.Stop();
        _moveSpeed = null;
        _targetPosition = _startPosition = null;
        _logger.LogInfo("Stop");
    }

    protected override void OnRotationStarted(float yaw, float speed) => _logger.LogInfo($"StartRotatingToTarget {yaw} with speed {speed}");

    protected override void FixedStep()
    {
        base.FixedStep();
        if (Unit is null || _targetPosition is not { } target || _startPosition is not { } start || _moveSpeed is not { } speed)
            return;
        MoveComponent?.Move((target - Unit.Position).Normalized(), speed);
        // Measures from the start, so overshooting ends the flight too: 7 of 6 metres gives 49 >=
        // 36. A blocked unit may never get that far; the timer of JumpSequence stops it.
        if (Vector3.DistanceSquared(start, Unit.Position) >= Vector3.DistanceSquared(start, target))
            Stop();
    }
}
