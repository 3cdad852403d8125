namespace Vortane.Core.Battle.Impact;

/// <summary>Turns a unit to a place and moves it there, step by step.</summary>
public sealed class JumpComponent : SceneComponent
{
    private readonly ILogger<JumpComponent> _logger = LoggerFactory.CreateLogger<JumpComponent>();
    private UnitNetwork? _unit;
    private UnitMoveComponent? _unitMoveComponent;
    private UnitRotateComponent? _unitRotateComponent;
    private float? _moveSpeed;
    private float? _yRotation;
    private float? _rotationSpeed;
    private Vector3? _targetPosition;
    private Vector3? _startPosition;

    public void Init(UnitNetwork? unit)
    {
        _unit = unit;
        _unitMoveComponent = unit?.Get<UnitMoveComponent>();
        _unitRotateComponent = unit?.Get<UnitRotateComponent>();
        _logger.LogInfo("Init");
    }

    public void StartRotatingToTarget(Vector3 targetPosition)
    {
        if (_unit is null)
            return;
        _yRotation = Angles.Signed(Vector3.UnitZ, targetPosition - _unit.Position, Vector3.UnitY);
        _rotationSpeed = _unit.UnitNetworkState.PropertiesProvider?.TurnSpeed ?? 0;
        _logger.LogInfo($"StartRotatingToTarget {_yRotation} with speed {_rotationSpeed}");
    }

    /// <param name="duration">Seconds.</param>
    public void JumpToTarget(Vector3 targetPosition, float duration)
    {
        if (_unit is null)
            return;
        _moveSpeed = duration > 0 ? Vector3.Distance(_unit.Position, targetPosition) / duration : 0;
        _targetPosition = targetPosition;
        _startPosition = _unit.Position;
        _logger.LogInfo($"JumpToTarget {_moveSpeed}");
    }

    public void Stop()
    {
        _moveSpeed = _yRotation = _rotationSpeed = null;
        _targetPosition = _startPosition = null;
        _logger.LogInfo("Stop");
    }

    protected override void FixedStep()
    {
        if (_yRotation is { } yaw)
            _unitRotateComponent?.Rotate(yaw, _rotationSpeed ?? float.MaxValue, World.Clock.FixedStep);
        if (_unit is null || _targetPosition is not { } target || _startPosition is not { } start || _moveSpeed is not { } speed)
            return;
        _unitMoveComponent?.Move((target - _unit.Position).Normalized(), speed);
        if (Vector3.DistanceSquared(start, _unit.Position) >= Vector3.DistanceSquared(start, target))
            Stop();
    }
}
