namespace Vortane.Core.Battle.Impact;

/// <summary>Turns a unit to a place and lets it run straight on in that direction, on the server and for the looks on clients.</summary>
public sealed class MovementComponent : SceneComponent
{
    private readonly ILogger<MovementComponent> _logger = LoggerFactory.CreateLogger<MovementComponent>();
    private UnitNetwork? _unit;
    private UnitMoveComponent? _moveComponent;
    private UnitRotateComponent? _rotateComponent;
    private float? _moveSpeed;
    private float? _yRotation;
    private float? _rotationSpeed;

    [field: Authored] public float SpeedMultiplier { get; set; }

    public void Init(UnitNetwork? unit)
    {
        _unit = unit;
        _moveComponent = unit?.Get<UnitMoveComponent>();
        _rotateComponent = unit?.Get<UnitRotateComponent>();
        _logger.LogInfo("Initialized");
    }

    public void StartRotatingToTarget(Vector3 targetPosition)
    {
        if (_unit is null)
            return;
        _yRotation = Angles.Signed(Vector3.UnitZ, targetPosition - _unit.Position, Vector3.UnitY);
        _rotationSpeed = _unit.UnitNetworkState.PropertiesProvider?.TurnSpeed ?? 0;
        _logger.LogInfo($"Start rotating to {_yRotation} with speed {_rotationSpeed}");
    }

    public void StartMoving()
    {
        if (_unit is null)
            return;
        _moveSpeed = (_unit.UnitNetworkState.PropertiesProvider?.Speed ?? 0) * SpeedMultiplier;
        _logger.LogInfo($"Start moving with speed {_moveSpeed}");
    }

    public void Stop()
    {
        _moveSpeed = _yRotation = _rotationSpeed = null;
        _logger.LogInfo("Stopped");
    }

    protected override void FixedStep()
    {
        if (_yRotation is not { } yaw)
            return;
        _rotateComponent?.Rotate(yaw, _rotationSpeed ?? float.MaxValue, World.Clock.FixedStep);
        if (_moveSpeed is { } speed)
            _moveComponent?.Move(Vector3.UnitZ, yaw, speed);
    }
}
